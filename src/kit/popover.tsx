import { Popover as Primitive } from 'radix-ui';
import { type ComponentProps, createContext, useContext, useId } from 'react';
import { useClosableByBackButton } from './back-button';
import { mergeClassNames } from './class-names';
import { PANEL_POPUP_CLASS } from './panel-styles';
import { focusContent } from './use-dialog-focus';
import { useUiAnimation } from './use-ui-animation';

/** The id of the trigger. Screen readers use its text as the name of the popover. */
const TriggerId = createContext<string | undefined>(undefined);

export const Popover = (props: ComponentProps<typeof Primitive.Root>) => (
  <TriggerId value={useId()}>
    <Primitive.Root {...useClosableByBackButton(props)} />
  </TriggerId>
);

export const PopoverTrigger = (props: ComponentProps<typeof Primitive.Trigger>) => (
  <Primitive.Trigger id={useContext(TriggerId)} {...props} />
);

type ContentProps = ComponentProps<typeof Primitive.Content>;

export function PopoverContent({ align = 'center', sideOffset = 4, className, ...props }: ContentProps) {
  const animated = useUiAnimation();
  const triggerId = useContext(TriggerId);
  return (
    <Primitive.Portal>
      <Primitive.Content
        align={align}
        sideOffset={sideOffset}
        collisionPadding={8}
        aria-labelledby={props['aria-label'] ? undefined : triggerId}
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

export const PanelPopoverContent = ({ className, onOpenAutoFocus, ...props }: ContentProps) => (
  <PopoverContent
    className={mergeClassNames(PANEL_POPUP_CLASS, className)}
    onOpenAutoFocus={(event) => {
      onOpenAutoFocus?.(event);
      focusContent(event);
    }}
    {...props}
  />
);
PanelPopoverContent.displayName = Primitive.Content.displayName;
