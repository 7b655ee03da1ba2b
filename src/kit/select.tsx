/*
 * Wraps the select of Radix with the styles and touch behavior of this kit. `Select` holds the
 * state, a trigger opens the list, and the content renders the items in a portal. The trigger and
 * the content each have a base version without the kit's focus or panel classes, on which the
 * styled version builds. Callers' props are spread last, so they replace defaults such as the
 * handler for taps outside.
 */
import { Check, ChevronDown, ChevronUp } from 'lucide-react';
import { Select as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { ignoreRestOfTap } from './accidental-taps';
import { useClosableByBackButton } from './back-button';
import { mergeClassNames } from './class-names';
import { focusResetClass } from './focus-styles';
import { PANEL_CLASS } from './panel-styles';
import { useUiAnimation } from './use-ui-animation';

/**
 * The props pass through the hook first, so that the back button can close an open list.
 */
export const Select = (props: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root {...useClosableByBackButton(props)} />
);
export const SelectGroup = Primitive.Group;
/**
 * Shows the text of the chosen item, which Radix takes from the `ItemText` in `SelectItem`.
 */
export const SelectValue = Primitive.Value;

/**
 * Doesn't demand an accessible name, unlike `SelectTrigger`. The `line-clamp-1` applies to direct
 * `span` children and keeps a long value on one line.
 */
export const BaseSelectTrigger = ({
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.Trigger>) => (
  <Primitive.Trigger
    className={mergeClassNames(
      'flex h-10 w-full items-center justify-between gap-2 rounded-md border border-input bg-background px-3 py-2 text-sm focus:ring-2 focus:ring-ring disabled:cursor-not-allowed disabled:opacity-50 data-placeholder:text-muted-foreground [&>span]:line-clamp-1',
      className,
    )}
    {...props}
  >
    {children}
    <Primitive.Icon asChild>
      <ChevronDown className="size-4 shrink-0 opacity-50" />
    </Primitive.Icon>
  </Primitive.Trigger>
);

/** Screen readers need a name in addition to the selected value. */
type WithName = { 'aria-label': string } | { 'aria-labelledby': string };

/**
 * The intersection with `WithName` makes it a type error to leave out both `aria-label` and
 * `aria-labelledby`.
 */
export const SelectTrigger = ({
  className,
  ...props
}: ComponentProps<typeof Primitive.Trigger> & WithName) => (
  <BaseSelectTrigger className={mergeClassNames(focusResetClass, className)} {...props} />
);
SelectTrigger.displayName = 'SelectTrigger';

const SCROLL_BUTTON = 'flex cursor-default items-center justify-center py-1';

/**
 * Radix renders this button only while there are items above the visible part; the button below
 * works likewise for the other end.
 */
export const SelectScrollUpButton = ({
  className,
  ...props
}: ComponentProps<typeof Primitive.ScrollUpButton>) => (
  <Primitive.ScrollUpButton className={mergeClassNames(SCROLL_BUTTON, className)} {...props}>
    <ChevronUp className="size-4" />
  </Primitive.ScrollUpButton>
);

export const SelectScrollDownButton = ({
  className,
  ...props
}: ComponentProps<typeof Primitive.ScrollDownButton>) => (
  <Primitive.ScrollDownButton className={mergeClassNames(SCROLL_BUTTON, className)} {...props}>
    <ChevronDown className="size-4" />
  </Primitive.ScrollDownButton>
);

/**
 * The portal moves the list out of its parents in the DOM, so their overflow can't clip it.
 */
export function BaseSelectContent({
  className,
  children,
  position = 'popper',
  ...props
}: ComponentProps<typeof Primitive.Content>) {
  const animated = useUiAnimation();
  // In `popper` mode the list is placed beside the trigger, 4px away, at least 8px from the screen
  // edge and no narrower than the trigger. The other mode, `item-aligned`, lays the list over the
  // trigger, so these settings are left out.
  const popper = position === 'popper';
  return (
    <Primitive.Portal>
      <Primitive.Content
        position={position}
        sideOffset={popper ? 4 : undefined}
        collisionPadding={popper ? 8 : undefined}
        onPointerDownOutside={ignoreRestOfTap}
        className={mergeClassNames(
          'z-50 max-h-(--radix-select-content-available-height) min-w-32 origin-(--radix-select-content-transform-origin) overflow-x-hidden overflow-y-auto',
          animated && 'motion-pop',
          className,
        )}
        {...props}
      >
        <SelectScrollUpButton />
        <Primitive.Viewport
          className={mergeClassNames('p-1', popper && 'w-full min-w-(--radix-select-trigger-width)')}
        >
          {children}
        </Primitive.Viewport>
        <SelectScrollDownButton />
      </Primitive.Content>
    </Primitive.Portal>
  );
}

export const SelectContent = ({ className, ...props }: ComponentProps<typeof Primitive.Content>) => (
  <BaseSelectContent className={mergeClassNames(PANEL_CLASS, className)} {...props} />
);
SelectContent.displayName = 'SelectContent';

/**
 * The check mark must stay outside `ItemText`, whose content also appears in the trigger. It is
 * positioned absolutely in the space that `ps-8` leaves, so the text doesn't shift when the item
 * is selected.
 */
export const SelectItem = ({ className, children, ...props }: ComponentProps<typeof Primitive.Item>) => (
  <Primitive.Item
    className={mergeClassNames(
      'relative flex min-h-9 w-full cursor-pointer items-center rounded-sm py-1.5 ps-8 pe-2 text-sm outline-none select-none focus:bg-accent focus:text-accent-foreground data-disabled:pointer-events-none data-disabled:opacity-50',
      className,
    )}
    {...props}
  >
    <span className="absolute start-2 flex size-3.5 items-center justify-center">
      <Primitive.ItemIndicator>
        <Check className="size-4" />
      </Primitive.ItemIndicator>
    </span>
    <Primitive.ItemText>{children}</Primitive.ItemText>
  </Primitive.Item>
);

/**
 * Has the same start padding as an item, so the texts line up. Radix requires a label to be inside
 * a `SelectGroup`.
 */
export const SelectLabel = ({ className, ...props }: ComponentProps<typeof Primitive.Label>) => (
  <Primitive.Label
    className={mergeClassNames('py-1.5 ps-8 pe-2 text-sm font-semibold', className)}
    {...props}
  />
);

/**
 * The negative margin cancels the `p-1` of the viewport, so the line reaches both edges of the
 * list.
 */
export const SelectSeparator = ({ className, ...props }: ComponentProps<typeof Primitive.Separator>) => (
  <Primitive.Separator className={mergeClassNames('-mx-1 my-1 h-px bg-muted', className)} {...props} />
);
