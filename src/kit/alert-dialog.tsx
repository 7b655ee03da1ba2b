/*
 * Styles the Radix alert dialog as a framed panel with a title plate across its top edge and
 * buttons across its bottom edge. Radix supplies the behavior, while the parts here add classes
 * and pass the remaining props on. Their spacing belongs together: the panel has no top padding
 * because the header is shifted up, and its bottom padding makes room for the footer.
 */
import { AlertDialog as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { buttonVariants } from './button';
import { mergeClassNames } from './class-names';
import { OverlayCard } from './overlay';
import { PANEL_CLASS, type PlateSize, TITLE_PLATE_CLASS, TITLE_PLATE_SIZE_CLASSES } from './panel-styles';
import { useDialogFocus } from './use-dialog-focus';
import { useUiAnimation } from './use-ui-animation';

/** A dialog controlled by its `open` prop. A tap outside doesn't close it. */
export const AlertDialog = Primitive.Root;

export function AlertDialogContent({ className, ...props }: ComponentProps<typeof Primitive.Content>) {
  const animated = useUiAnimation();
  // The result is spread after `props`, so these handlers win over handlers of the same name from
  // the caller. The hook receives the same `props`.
  const focusHandlers = useDialogFocus(props);
  return (
    <Primitive.Portal>
      <Primitive.Overlay asChild>
        <OverlayCard />
      </Primitive.Overlay>
      <Primitive.Content
        className={mergeClassNames(
          PANEL_CLASS,
          'panel-frame fixed inset-0 z-50 m-auto h-fit w-[calc(100%-2rem)] px-4 pt-0 pb-12 outline-none sm:max-w-lg',
          animated && 'motion-pop',
          className,
        )}
        {...props}
        {...focusHandlers}
      />
    </Primitive.Portal>
  );
}

/**
 * Moves up by half its own height, so that the title sits across the top edge of the panel.
 */
export const AlertDialogHeader = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-slot="alert-dialog-header"
    className={mergeClassNames('border-plate relative z-10 w-fit -translate-y-1/2', className)}
    {...props}
  />
);

/**
 * `size` is taken out of the props because it selects the plate classes and isn't meant for the
 * heading element.
 */
export const AlertDialogTitle = ({
  size = 'default',
  className,
  ...props
}: ComponentProps<typeof Primitive.Title> & { size?: PlateSize }) => (
  <Primitive.Title
    data-size={size}
    className={mergeClassNames(TITLE_PLATE_CLASS, TITLE_PLATE_SIZE_CLASSES[size], 'text-warning', className)}
    {...props}
  />
);

export const AlertDialogDescription = ({
  className,
  ...props
}: ComponentProps<typeof Primitive.Description>) => (
  <Primitive.Description
    data-slot="alert-dialog-description"
    className={mergeClassNames('text-sm text-muted-foreground', className)}
    {...props}
  />
);

/**
 * Positioned against the panel, 1.5rem below its bottom edge. It adds no height there, so the
 * `pb-12` of the panel must keep the text clear of the buttons.
 */
export const AlertDialogFooter = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-slot="alert-dialog-footer"
    className={mergeClassNames(
      'absolute inset-x-2 -bottom-6 z-10 flex items-center justify-end gap-4',
      className,
    )}
    {...props}
  />
);

export const AlertDialogAction = ({ className, ...props }: ComponentProps<typeof Primitive.Action>) => (
  <Primitive.Action
    data-variant="bounce"
    className={buttonVariants({ variant: 'default', className: mergeClassNames('uppercase', className) })}
    {...props}
  />
);

export const AlertDialogCancel = ({ className, ...props }: ComponentProps<typeof Primitive.Cancel>) => (
  <Primitive.Cancel
    className={buttonVariants({ variant: 'outline', className: mergeClassNames('uppercase', className) })}
    {...props}
  />
);
