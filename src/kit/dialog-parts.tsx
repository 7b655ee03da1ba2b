/*
 * Styled building blocks that callers put inside `DialogContent`. They hold no state; props are
 * spread last, so a caller can replace attributes such as `data-testid`, while `className` is
 * merged. `DialogContent` looks for the tabs and the footer by display name and moves them out of
 * the panel, and the other parts stay where the caller puts them.
 */
import { Dialog as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';
import { DIALOG_FOOTER_NAME, DIALOG_TABS_NAME } from './dialog-children';
import {
  PANEL_BADGE_CLASS,
  type PlateSize,
  TITLE_PLATE_CLASS,
  TITLE_PLATE_SIZE_CLASSES,
} from './panel-styles';

/** The title of a dialog, on the top border of its panel. */
export const DialogHeader = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-slot="dialog-header"
    className={mergeClassNames('border-plate relative z-10 w-fit -translate-y-1/2', className)}
    {...props}
  />
);
DialogHeader.displayName = 'DialogHeader';

/** A `ref` that stores the width of an aside in CSS, so that the title keeps this space free. */
export const reserveAsideWidth = (aside: HTMLElement | null) =>
  aside?.parentElement?.style.setProperty('--aside-width', `${aside.offsetWidth}px`);

/**
 * Centered on the top edge of its positioned ancestor. The width is measured when the element
 * mounts, not when its content changes later. A `ref` in the props would replace
 * `reserveAsideWidth`, and the title would lose its free space.
 */
export const DialogAside = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    ref={reserveAsideWidth}
    data-slot="dialog-aside"
    data-testid="dialog-aside"
    className={mergeClassNames('border-aside absolute end-2 top-0 z-10 -translate-y-1/2', className)}
    {...props}
  />
);
DialogAside.displayName = 'DialogAside';

/** Buttons on the bottom border of a dialog's panel. */
export const DialogFooter = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-slot="dialog-footer"
    className={mergeClassNames(
      'dialog-footer absolute inset-x-2 -bottom-6 z-10 flex items-center justify-end gap-4',
      className,
    )}
    {...props}
  />
);
// `splitDialogChildren` compares this name. If the dialog has tabs, only the footer's children are
// rendered, in the row of the tabs, so `className` and other props of the footer have no effect
// there.
DialogFooter.displayName = DIALOG_FOOTER_NAME;

export const DialogTabs = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-testid="dialog-tabs"
    className={mergeClassNames('flex items-center gap-2 ps-4', className)}
    {...props}
  />
);
// Without this name, the tabs would be rendered inside the panel. A component that wraps
// `DialogTabs` needs the same display name.
DialogTabs.displayName = DIALOG_TABS_NAME;

interface TitleProps extends ComponentProps<typeof Primitive.Title> {
  /** Whether the title has a plate behind it. Default: true. */
  chrome?: boolean;
  size?: PlateSize;
}

/**
 * Radix uses this element as the accessible name of the dialog. With `chrome` false, the title
 * takes color and font from its surroundings, and `size` only sets `data-size`.
 */
export const DialogTitle = ({ chrome = true, size = 'default', className, ...props }: TitleProps) => (
  <Primitive.Title
    data-size={size}
    className={mergeClassNames(
      chrome ? [TITLE_PLATE_CLASS, TITLE_PLATE_SIZE_CLASSES[size]] : '[color:inherit] [font:inherit]',
      className,
    )}
    {...props}
  />
);
DialogTitle.displayName = 'DialogTitle';

export const DialogSubtitle = ({ className, ...props }: ComponentProps<'div'>) => (
  <div data-testid="dialog-subtitle" className={mergeClassNames(PANEL_BADGE_CLASS, className)} {...props} />
);
DialogSubtitle.displayName = 'DialogSubtitle';

export const DialogDescription = ({ className, ...props }: ComponentProps<typeof Primitive.Description>) => (
  <Primitive.Description
    data-slot="dialog-description"
    className={mergeClassNames('text-sm text-muted-foreground', className)}
    {...props}
  />
);
DialogDescription.displayName = 'DialogDescription';
