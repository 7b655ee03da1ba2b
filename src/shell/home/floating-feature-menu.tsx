/*
 * Draws a movable column of feature buttons over the town, with a toggle button below them. One
 * shared MobX object, `fabMenu`, holds the state of the column, and the components here draw again
 * when it changes. The toggle moves that state around a fixed cycle. The same object tells the
 * home page how much width the town must leave free, so a change of state can also move the town.
 * Clicks on the feature buttons and on the toggle both pass through `guardClick` from the drag
 * hook.
 */
import { ChevronDown, ChevronUp, EyeOff } from 'lucide-react';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { attentionService } from '@/attention/attention-service';
import { guidedFeatureAttention } from '@/attention/guide-status';
import { makeFieldsObservable } from '@/core/observable-fields';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { Icon } from '@/kit/icon';
import { remPx } from '@/kit/rem';
import type { FeatureType } from '@/proto-enums';
import { featureButtonProps } from './feature-button-props';
import { HOME_FAB_FEATURES } from './home-features';
import { SCROLLABLE_ATTRIBUTE, useDraggableFab } from './use-draggable-fab';

type MenuState = 'icons' | 'collapsed' | 'labels';

/**
 * The cycle is icons, collapsed, labels, then icons again. Each entry describes the toggle as it
 * looks in that state, so its text names the step to come: in `collapsed` it says `expand`. `as
 * const` keeps the exact strings, so that `next` fits `MenuState`.
 */
const TOGGLE = {
  icons: { next: 'collapsed', text: 'collapse', testId: 'collapse', icon: ChevronDown },
  collapsed: { next: 'labels', text: 'expand', testId: 'expand', icon: ChevronUp },
  labels: { next: 'icons', text: 'hideLabels', testId: 'hide-labels', icon: EyeOff },
} as const;

/**
 * In rem, so the reserved space grows with the text: at 16 px per rem it is 86 px, at 24 px it is
 * 129 px.
 */
const WIDTH_WITH_NAMES_REM = 5.375;

/** The state of the floating menu (FAB, "floating action button"), which is kept until the document reloads. */
class FabMenu {
  state: MenuState = 'icons';

  constructor() {
    makeFieldsObservable(this, 'state');
  }

  /**
   * Width in px that the town leaves free for the menu. Without names, the menu is narrow and hides little of the town,
   * so no space is left free.
   */
  get reservedWidth() {
    if (this.state !== 'labels') return 0;
    return WIDTH_WITH_NAMES_REM * remPx();
  }

  toggle() {
    runInAction(() => (this.state = TOGGLE[this.state].next));
  }
}
export const fabMenu = new FabMenu();

interface FabFeatureButtonProps {
  feature: FeatureType;
  /**
   * Comes from the parent, because one drag hook serves the whole column.
   */
  guardClick(action: () => unknown): () => void;
}

/**
 * Reads `fabMenu.state` itself, so the names appear without a new prop. While they are hidden,
 * `aria-label` still gives the button its name. A locked feature keeps a clickable button, because
 * the click shows the conditions for unlocking it.
 */
const FabFeatureButton = observer(function FabFeatureButton({ feature, guardClick }: FabFeatureButtonProps) {
  const { t } = useTranslation();
  const { name, icon, locked, attention, guideAttention, open } = featureButtonProps(t, feature);
  return (
    <button
      type="button"
      aria-label={name}
      data-testid={`home-fab-feature-${feature}`}
      className="home-fab-feature"
      onClick={guardClick(open)}
    >
      <Icon icon={icon} className={locked ? 'grayscale' : ''} />
      {fabMenu.state === 'labels' && (
        <span data-testid="home-fab-entry-label" className="home-fab-label text-outline">
          <HyphenatedName text={name} />
        </span>
      )}
      <AttentionDot value={attention} />
      <GuidedBadge value={guideAttention} />
    </button>
  );
});

/** Marks the list if it is too long for the screen. Vertical swipes then scroll the list instead of moving the menu. */
function markScrolling(list: HTMLElement | null) {
  if (!list) return;
  // The observer also reports once when it starts, which sets the first mark. Both heights are
  // rounded to whole pixels, so a difference of 1 doesn't count: 401 in 400 is not marked, 402 is.
  const observer = new ResizeObserver(() =>
    list.toggleAttribute(SCROLLABLE_ATTRIBUTE, list.scrollHeight > list.clientHeight + 1),
  );
  observer.observe(list);
  // React calls this when the list is removed, for example on collapse. Expanding creates a new
  // list with its own observer.
  return () => observer.disconnect();
}

/** A movable column with the features that have no building in the town. */
export const FloatingFeatureMenu = observer(function FloatingFeatureMenu() {
  const { fab } = useTranslation().t.ui.home;
  const { guardClick, props } = useDraggableFab();
  // The icon gets a capitalized name because JSX treats lowercase tags as HTML elements.
  const { text, testId, icon: ToggleIcon } = TOGGLE[fabMenu.state];
  // Collapsing removes the whole list, so the toggle then shows the dot and the badge if at least
  // one of the hidden features has them.
  const collapsed = fabMenu.state === 'collapsed';
  return (
    <div
      data-testid="home-fab-root"
      className={mergeClassNames('home-fab', fabMenu.state === 'labels' && 'home-fab-named')}
      {...props}
    >
      {!collapsed && (
        <div ref={markScrolling} data-testid="home-fab-menu" className="home-fab-list">
          {HOME_FAB_FEATURES.map((feature) => (
            <FabFeatureButton key={feature} feature={feature} guardClick={guardClick} />
          ))}
        </div>
      )}
      <CircleButton
        size="sm"
        data-testid="home-fab-toggle"
        aria-expanded={!collapsed}
        aria-label={fab[text]}
        className={mergeClassNames(!collapsed && 'mt-1')}
        onClick={guardClick(() => fabMenu.toggle())}
      >
        <ToggleIcon data-testid={`home-fab-toggle-${testId}`} className="size-4" />
        {collapsed && (
          <>
            <AttentionDot value={HOME_FAB_FEATURES.some((type) => attentionService.feature(type))} />
            <GuidedBadge value={HOME_FAB_FEATURES.some(guidedFeatureAttention)} />
          </>
        )}
      </CircleButton>
    </div>
  );
});
