import { Popover as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';
import { PANEL_POPUP_CLASS } from './panel-styles';
import { useUiAnimation } from './use-ui-animation';

export const Popover = Primitive.Root;
export const PopoverTrigger = Primitive.Trigger;

type ContentProps = ComponentProps<typeof Primitive.Content>;

export function PopoverContent({ align = 'center', sideOffset = 4, className, ...props }: ContentProps) {
  const animated = useUiAnimation();
  return (
    <Primitive.Portal>
      <Primitive.Content
        align={align}
        sideOffset={sideOffset}
        collisionPadding={8}
        className={mergeClassNames(
          'z-50 w-72 max-w-[calc(100vw-1rem)] origin-(--radix-popover-content-transform-origin) rounded-md border bg-popover p-4 text-popover-foreground shadow-md outline-none',
          animated && 'motion-pop',
          className,
        )}
        {...props}
      />
    </Primitive.Portal>
  );
}
PopoverContent.displayName = Primitive.Content.displayName;

/** A popover that looks like a panel and leaves the focus where it is. */
export const PanelPopoverContent = ({ className, onOpenAutoFocus, ...props }: ContentProps) => (
  <PopoverContent
    className={mergeClassNames(PANEL_POPUP_CLASS, className)}
    onOpenAutoFocus={(event) => {
      event.preventDefault();
      onOpenAutoFocus?.(event);
    }}
    {...props}
  />
);
PanelPopoverContent.displayName = Primitive.Content.displayName;
