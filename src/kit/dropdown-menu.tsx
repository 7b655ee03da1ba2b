/*
 * Builds styled dropdown menus on the Radix primitives. The root, triggers and groups hold the
 * state, while both kinds of content render through a portal and share one panel style, and
 * selectable rows share one row style. In each styled part, a caller's `className` is merged after
 * the defaults, and its other props are spread last, so they can replace a default.
 */
import { Check, ChevronRight, Circle } from 'lucide-react';
import { DropdownMenu as Primitive } from 'radix-ui';
import type { ComponentProps, ReactNode } from 'react';
import { ignoreRestOfTap } from './accidental-taps';
import { useClosableByBackButton } from './back-button';
import { mergeClassNames } from './class-names';
import { PANEL_POPUP_CLASS } from './panel-styles';
import { useUiAnimation } from './use-ui-animation';

export const DropdownMenu = (props: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root {...useClosableByBackButton(props)} />
);
export const DropdownMenuTrigger = Primitive.Trigger;
export const DropdownMenuSub = Primitive.Sub;
export const DropdownMenuRadioGroup = Primitive.RadioGroup;

const PANEL = `z-50 min-w-32 overflow-hidden origin-(--radix-dropdown-menu-content-transform-origin) p-1 ${PANEL_POPUP_CLASS}`;
/**
 * Highlights by focus instead of hover: Radix focuses the item under the pointer, so one style
 * serves mouse and keyboard. `relative` anchors the absolutely positioned `Indicator`.
 */
const ROW =
  'relative flex min-h-9 cursor-pointer items-center gap-2 rounded-sm px-2 py-1.5 text-sm outline-none select-none focus:bg-accent focus:text-accent-foreground data-disabled:pointer-events-none data-disabled:opacity-50 [&_svg]:pointer-events-none [&_svg]:size-4 [&_svg]:shrink-0';

/**
 * With `inset`, the text lines up with checkbox and radio rows. Their start padding is 32px: the
 * mark starts at 8px, is 16px wide and leaves a gap of 8px.
 */
type Inset = { inset?: boolean };

/**
 * Radix measures the free space and provides it as a CSS variable, so a long menu scrolls instead
 * of leaving the screen. A caller that passes `onPointerDownOutside` replaces `ignoreRestOfTap`.
 */
export function DropdownMenuContent({
  sideOffset = 4,
  className,
  ...props
}: ComponentProps<typeof Primitive.Content>) {
  const animated = useUiAnimation();
  return (
    <Primitive.Portal>
      <Primitive.Content
        sideOffset={sideOffset}
        collisionPadding={8}
        onPointerDownOutside={ignoreRestOfTap}
        className={mergeClassNames(
          PANEL,
          'max-h-(--radix-dropdown-menu-content-available-height) overflow-y-auto',
          animated && 'motion-pop',
          className,
        )}
        {...props}
      />
    </Primitive.Portal>
  );
}
DropdownMenuContent.displayName = 'DropdownMenuContent';

/**
 * Has its own portal, because the `overflow` of the parent menu's panel would otherwise clip it.
 * Unlike the main content, it sets no maximum height and doesn't scroll.
 */
export function DropdownMenuSubContent({ className, ...props }: ComponentProps<typeof Primitive.SubContent>) {
  const animated = useUiAnimation();
  return (
    <Primitive.Portal>
      <Primitive.SubContent
        className={mergeClassNames(PANEL, animated && 'motion-pop', className)}
        {...props}
      />
    </Primitive.Portal>
  );
}
DropdownMenuSubContent.displayName = 'DropdownMenuSubContent';

export const DropdownMenuItem = ({
  inset,
  className,
  ...props
}: ComponentProps<typeof Primitive.Item> & Inset) => (
  <Primitive.Item className={mergeClassNames(ROW, inset && 'ps-8', className)} {...props} />
);

/**
 * `ItemIndicator` renders its children only while the item is checked. The mark is positioned
 * absolutely, so the text doesn't move when it appears.
 */
const Indicator = ({ children }: { children: ReactNode }) => (
  <span className="absolute start-2 flex size-4 items-center justify-center">
    <Primitive.ItemIndicator>{children}</Primitive.ItemIndicator>
  </span>
);

export const DropdownMenuCheckboxItem = ({
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.CheckboxItem>) => (
  <Primitive.CheckboxItem className={mergeClassNames(ROW, 'ps-8', className)} {...props}>
    <Indicator>
      <Check />
    </Indicator>
    {children}
  </Primitive.CheckboxItem>
);

/**
 * The dot needs `size-2!`, because `ROW` gives its icons `size-4` with a more specific selector.
 */
export const DropdownMenuRadioItem = ({
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.RadioItem>) => (
  <Primitive.RadioItem className={mergeClassNames(ROW, 'ps-8', className)} {...props}>
    <Indicator>
      <Circle className="size-2! fill-current" />
    </Indicator>
    {children}
  </Primitive.RadioItem>
);

export const DropdownMenuLabel = ({
  inset,
  className,
  ...props
}: ComponentProps<typeof Primitive.Label> & Inset) => (
  <Primitive.Label
    className={mergeClassNames('px-2 py-1.5 text-sm font-semibold', inset && 'ps-8', className)}
    {...props}
  />
);

/**
 * The negative margin cancels the panel's padding, so the line reaches both edges.
 */
export const DropdownMenuSeparator = ({
  className,
  ...props
}: ComponentProps<typeof Primitive.Separator>) => (
  <Primitive.Separator className={mergeClassNames('-mx-1 my-1 h-px bg-muted', className)} {...props} />
);

/**
 * Stays highlighted while its submenu is open, even though the focus is then inside the submenu.
 */
export const DropdownMenuSubTrigger = ({
  inset,
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.SubTrigger> & Inset) => (
  <Primitive.SubTrigger
    className={mergeClassNames(ROW, 'data-[state=open]:bg-accent', inset && 'ps-8', className)}
    {...props}
  >
    {children}
    <ChevronRight className="ms-auto rtl:-scale-x-100" />
  </Primitive.SubTrigger>
);
