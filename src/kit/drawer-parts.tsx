/*
 * Styled building blocks for the content of a drawer, the counterparts of those in `dialog-parts`.
 * They hold no state and pass their props on to a `div` or a vaul primitive. The header row and
 * the header each move up by half their height to sit on the top border; a header directly inside
 * a row drops its own shift, so that it isn't moved twice.
 */
import type { ComponentProps } from 'react';
import { Drawer as Primitive } from 'vaul';
import { mergeClassNames } from './class-names';
import { reserveAsideWidth } from './dialog-parts';
import {
  PANEL_BADGE_CLASS,
  type PlateSize,
  TITLE_PLATE_CLASS,
  TITLE_PLATE_SIZE_CLASSES,
} from './panel-styles';
import { SCROLL_CONTAINER } from './use-scroll-container';

/** A row on the top border of a drawer. It contains the title and can end with a button, for example for help. */
export const DrawerHeaderRow = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-testid="drawer-header-row"
    className={mergeClassNames('relative z-10 flex shrink-0 -translate-y-1/2 items-center', className)}
    {...props}
  />
);

/** The title on the top border of a drawer, alone or in a `DrawerHeaderRow`. */
export const DrawerHeader = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    className={mergeClassNames(
      'border-plate relative z-10 ms-2 w-fit shrink-0 -translate-y-1/2',
      '[[data-testid=drawer-header-row]>&]:translate-y-0',
      className,
    )}
    {...props}
  />
);
DrawerHeader.displayName = 'DrawerHeader';

/**
 * Centered vertically in its positioned ancestor, unlike `DialogAside`, which sits on the top
 * edge. `reserveAsideWidth` writes the width to the parent element, so the title must be in that
 * parent to read `--aside-width`.
 */
export const DrawerAside = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    ref={reserveAsideWidth}
    data-testid="drawer-aside"
    className={mergeClassNames('border-aside absolute end-2 top-1/2 -translate-y-1/2', className)}
    {...props}
  />
);
DrawerAside.displayName = 'DrawerAside';

/**
 * Unlike `DialogTitle`, it has no `chrome` option: the plate is part of it. `size` selects the
 * plate's classes and is also exposed as `data-size`.
 */
export const DrawerTitle = ({
  size = 'default',
  className,
  ...props
}: ComponentProps<typeof Primitive.Title> & { size?: PlateSize }) => (
  <Primitive.Title
    data-size={size}
    className={mergeClassNames(TITLE_PLATE_CLASS, TITLE_PLATE_SIZE_CLASSES[size], className)}
    {...props}
  />
);
DrawerTitle.displayName = 'DrawerTitle';

export const DrawerSubtitle = ({ className, ...props }: ComponentProps<'div'>) => (
  <div data-testid="drawer-subtitle" className={mergeClassNames(PANEL_BADGE_CLASS, className)} {...props} />
);
DrawerSubtitle.displayName = 'DrawerSubtitle';

export const DrawerDescription = ({ className, ...props }: ComponentProps<typeof Primitive.Description>) => (
  <Primitive.Description className={mergeClassNames('text-sm text-stone-400', className)} {...props} />
);
DrawerDescription.displayName = 'DrawerDescription';

/**
 * The part of a drawer that scrolls. `min-h-0` lets it become smaller than its content; without
 * it, a flex item would grow and not scroll. This needs a flex column with a limited height as
 * parent. `overscroll-y-contain` keeps a scroll from continuing in the page at either end.
 */
export const DrawerScroll = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    {...SCROLL_CONTAINER}
    className={mergeClassNames(
      'fading-edges fading-list min-h-0 flex-1 overflow-x-hidden overflow-y-auto overscroll-y-contain px-4',
      className,
    )}
    {...props}
  />
);
DrawerScroll.displayName = 'DrawerScroll';

/**
 * `shrink-0` keeps the footer at full height, so that a `DrawerScroll` beside it gives up the
 * space.
 */
export const DrawerFooter = ({ className, ...props }: ComponentProps<'div'>) => (
  <div className={mergeClassNames('shrink-0 px-8 text-center', className)} {...props} />
);
DrawerFooter.displayName = 'DrawerFooter';

/**
 * One column of equally wide buttons. On low screens, the buttons are in a single row with equal
 * columns, which saves height.
 */
export const DrawerActions = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-testid="drawer-actions"
    className={mergeClassNames(
      'mx-auto grid w-fit min-w-40 grid-cols-1 justify-center gap-3 *:w-full low:auto-cols-fr low:grid-flow-col low:grid-cols-none',
      className,
    )}
    {...props}
  />
);
DrawerActions.displayName = 'DrawerActions';
