/*
 * Renders a row of tabs above or below its content and keeps it in step with a `TabsStore`. The
 * store owns the selection: the Radix root only displays `tabsStore.tab` and hands a new choice to
 * `choose`, which the optional menu uses too. `choose` clears the tab's red dot and then asks the
 * store to change the tab. The outer component resolves the defaults and publishes the store to
 * the page, while the inner row draws the triggers, the divider line and the scroll arrows.
 */
import { observer } from 'mobx-react-lite';
import { Tabs as Primitive } from 'radix-ui';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { useTranslation } from '@/i18n-shared';
import { type ButtonProps, buttonVariants } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { ScrollHintButtons } from './scroll-hint-buttons';
import type { TabAlign } from './tab-divider';
import { TabMenu } from './tab-menu';
import { tabId, useSetPageTabs } from './tab-panels';
import type { TabDef, TabsStore } from './tabs-store';
import { useTabDivider } from './use-tab-divider';
import { useTabScroll } from './use-tab-scroll';

type Side = 'top' | 'bottom';

export interface ScrollableTabsProps extends Omit<ComponentProps<typeof Primitive.Root>, 'value' | 'dir'> {
  tabsStore: TabsStore;
  /** The position of the tabs relative to the content. */
  placement?: Side;
  /** The side of the tabs that has a line. Default: the side next to the content. */
  divider?: Side | 'none';
  dividerBorderColor?: 'inactive' | 'active';
  align?: TabAlign;
  /** Adds a menu with all tabs. */
  tabMenu?: boolean;
  /**
   * The look of the unselected tabs. The selected one uses `default`.
   */
  triggerVariant?: ButtonProps['variant'];
  listClassName?: string;
  triggerClass?: string;
  children?: ReactNode;
}

/** Removes the red dot of a tab that the player has opened. */
function dismissAttention({ attentionKey }: TabDef) {
  if (attentionKey === attentionKeys.guestAccountBind) attentionService.ignoreForToday(attentionKey);
  else attentionService.ignore(attentionKey);
}

/**
 * Radix passes the tab as a string, while a definition may hold a number, so both are compared as
 * strings: '3' finds the tab 3. The selected tab is skipped at the end because `changeTab` would
 * navigate and play the click sound again.
 */
function choose(tabsStore: TabsStore, tab: string) {
  const def = tabsStore.defs.find((candidate) => String(candidate.tab) === tab);
  if (def) dismissAttention(def);
  if (!tabsStore.isActive(tab)) void tabsStore.changeTab(tab);
}

/**
 * A tab's own `attention` function has the last word: if it returns false, the service isn't
 * asked.
 */
const hasAttention = ({ attention, attentionKey }: TabDef) =>
  attention ? attention(attentionKey) : attentionService.attention(attentionKey);

/**
 * This matters only while the tabs are narrower than the row. The element around them is at least
 * as wide as the row but grows with its tabs, so overflowing tabs aren't centered past the edge,
 * where the player couldn't scroll to them.
 */
const JUSTIFY = { center: 'justify-center', start: 'justify-start', end: 'justify-end' };

interface TabRowProps extends Required<
  Pick<ScrollableTabsProps, 'tabsStore' | 'placement' | 'dividerBorderColor' | 'align' | 'triggerVariant'>
> {
  divider: Side | 'none';
  listClassName?: string;
  triggerClass?: string;
}

/**
 * The line comes first in the markup, and `flex-col-reverse` moves it below the tabs for the
 * divider "bottom". The triggers also dismiss the red dot on click, because Radix reports no
 * change when the player clicks the tab that is already selected.
 */
const TabRow = observer(function TabRow(props: TabRowProps) {
  const { tabsStore, placement, divider, align, triggerVariant, listClassName, triggerClass } = props;
  const { t } = useTranslation();
  const listRef = useRef<HTMLDivElement>(null);
  const { tab, defs } = tabsStore;
  const { hints, onScroll } = useTabScroll(listRef, tab, defs.length);
  const lineRef = useTabDivider(listRef, props);
  return (
    <div
      className={mergeClassNames('flex min-w-0 flex-1', divider === 'top' ? 'flex-col' : 'flex-col-reverse')}
    >
      {divider !== 'none' && (
        <div data-testid="scrollable-tabs-divider-line" ref={lineRef} className="h-0.5 shrink-0" />
      )}
      <div className="relative min-w-0">
        <Primitive.List
          ref={listRef}
          onScroll={onScroll}
          className={mergeClassNames('no-scrollbar flex overflow-x-auto', listClassName)}
        >
          <div className={mergeClassNames('flex w-max min-w-full shrink-0 gap-0.5 px-2', JUSTIFY[align])}>
            {defs.map((def) => {
              // Only the selected tab gets `aria-controls`: the store has a single content id, and
              // that element shows the selected tab. The trigger ids must come from `tabId`, since
              // the content's `aria-labelledby` uses it as well.
              const active = tabsStore.isActive(def.tab);
              return (
                <Primitive.Trigger
                  key={def.tab}
                  value={String(def.tab)}
                  id={tabId(tabsStore, def.tab)}
                  aria-controls={active ? tabsStore.id : undefined}
                  onClick={() => dismissAttention(def)}
                  className={buttonVariants({
                    variant: active ? 'default' : triggerVariant,
                    className: mergeClassNames(
                      'tab-trigger',
                      `tab-trigger-${placement}`,
                      triggerClass,
                      def.triggerClass,
                    ),
                  })}
                >
                  {def.render(t, active)}
                  <AttentionDot value={hasAttention(def)} />
                  <GuidedBadge value={def.guidedAttention?.(tab)} />
                </Primitive.Trigger>
              );
            })}
          </div>
        </Primitive.List>
        <ScrollHintButtons listRef={listRef} hints={hints} />
      </div>
    </div>
  );
});

export const ScrollableTabs = observer(function ScrollableTabs({
  tabsStore,
  placement = 'bottom',
  divider = placement === 'bottom' ? 'top' : 'bottom',
  dividerBorderColor = 'inactive',
  align = 'center',
  tabMenu = false,
  triggerVariant = 'outline',
  listClassName,
  triggerClass,
  className,
  children,
  ...props
}: ScrollableTabsProps) {
  // Does nothing without a surrounding `PageTabsProvider` or inside `WithoutPageTabs`.
  useSetPageTabs(tabsStore);
  const bar = (
    <div className={mergeClassNames('flex w-full items-center', placement === 'bottom' && 'mt-auto')}>
      <TabRow
        {...{
          tabsStore,
          placement,
          divider,
          dividerBorderColor,
          align,
          triggerVariant,
          listClassName,
          triggerClass,
        }}
      />
      {tabMenu && (
        <TabMenu tabsStore={tabsStore} side={placement} onChoose={(tab) => choose(tabsStore, tab)} />
      )}
    </div>
  );
  // `props` is spread last, so an `onValueChange` from the caller would replace `choose`.
  return (
    <Primitive.Root
      value={tabsStore.tab}
      onValueChange={(tab) => choose(tabsStore, tab)}
      className={mergeClassNames('flex flex-col', className)}
      {...props}
    >
      {placement === 'top' && bar}
      {children}
      {placement === 'bottom' && bar}
    </Primitive.Root>
  );
});
