import {
  Children,
  type ComponentProps,
  type Key,
  type ReactNode,
  isValidElement,
  memo,
  useCallback,
  useMemo,
} from 'react';
import { Virtuoso } from 'react-virtuoso';
import { mergeClassNames } from './class-names';
import { GRID_KEY_HANDLERS } from './grid-keys';
import { useColumns } from './use-columns';
import { useScrollContainer } from './use-scroll-container';

const DEFAULT_BUFFER = 392;

/**
 * A grid with its own scrolling would cut off names that are wider than their cell, so these classes leave space at both
 * sides.
 */
const OWN_SCROLL = { box: '-mx-1 h-full w-[calc(100%+0.5rem)] overflow-x-hidden', row: 'px-1' };

/** Props for grids that scroll together with their page, drawer or dialog. */
export const VIRTUAL_GRID_DEFAULTS = { autoResize: true, virtualizeAfterRows: 0 } as const;

interface Cells<T> {
  items?: readonly T[];
  renderItem?: (item: T, index: number) => ReactNode;
  getItemKey?: (item: T, index: number) => Key;
}

interface VirtualGridProps<T> extends Cells<T>, Omit<ComponentProps<'div'>, 'ref'> {
  /** The number of cells in a row on phones. */
  chunkSize?: number;
  /** Centers the cells if they don't fill a row. */
  centered?: boolean;
  rowClass?: string;
  /** Also draws rows up to this distance outside the visible area, in px. */
  bufferSize?: number;
  /** Makes the grid as high as all its rows, so that the page or dialog around it scrolls instead of the grid. */
  autoResize?: boolean;
  /** Grids with more rows than this, and all grids with `autoResize`, draw only the rows near the visible area. */
  virtualizeAfterRows?: number;
}

/** Measures a row. Virtuoso's own result would be too small while the opening animation scales a dialog. */
const layoutSize = (row: HTMLElement, field: 'offsetHeight' | 'offsetWidth') =>
  Number.parseFloat(getComputedStyle(row)[field === 'offsetHeight' ? 'height' : 'width']) || row[field];

const childKey = (child: ReactNode, index: number) => (isValidElement(child) && child.key) || index;
const renderChild = (child: ReactNode) => child;
const indexKey = (_: unknown, index: number) => index;

interface RowProps extends Required<Cells<unknown>> {
  row: number;
  columnCount: number;
  rowClass?: string;
}

/** Memoized, because the grid renders at every step of scrolling. */
const Row = memo(function Row({ row, columnCount, rowClass, items, renderItem, getItemKey }: RowProps) {
  const first = row * columnCount;
  return (
    <div
      // With `will-change`, the browser doesn't draw a row again while others scroll into view.
      className={mergeClassNames('grid gap-2 will-change-transform md:gap-3', row > 0 && 'pt-2', rowClass)}
      style={{ gridTemplateColumns: `repeat(${columnCount}, minmax(0, 1fr))` }}
    >
      {items.slice(first, first + columnCount).map((item, column) => (
        <div key={getItemKey(item, first + column)} className="min-w-0">
          {renderItem(item, first + column)}
        </div>
      ))}
    </div>
  );
});

/** A grid of equal cells that draws only the rows near the visible area. */
export function VirtualGrid<T>({
  items,
  renderItem,
  getItemKey,
  children,
  chunkSize: phoneColumns = 5,
  centered = false,
  rowClass: customRowClass,
  bufferSize = DEFAULT_BUFFER,
  autoResize = false,
  virtualizeAfterRows = 1,
  className,
  style: customStyle,
  onScroll,
  onScrollEnd,
  ...props
}: VirtualGridProps<T>) {
  const { anchorRef, resolved, scrollElement } = useScrollContainer();
  const { boxRef, columns } = useColumns(phoneColumns);
  const fullColumns = centered ? phoneColumns : columns;
  const rowClass = autoResize ? customRowClass : mergeClassNames(OWN_SCROLL.row, customRowClass);
  const attach = useCallback(
    (box: HTMLElement | null) => {
      anchorRef(box);
      return boxRef(box);
    },
    [anchorRef, boxRef],
  );
  const cells = useMemo(
    () =>
      (items
        ? { items, renderItem: renderItem ?? (() => null), getItemKey: getItemKey ?? indexKey }
        : {
            items: Children.toArray(children),
            renderItem: renderChild,
            getItemKey: childKey,
          }) as Required<Cells<unknown>>,
    [items, renderItem, getItemKey, children],
  );
  const isPartialRow = centered && cells.items.length > 0 && cells.items.length < fullColumns;
  const columnCount = isPartialRow ? cells.items.length : fullColumns;
  const style = isPartialRow
    ? { ...customStyle, maxWidth: `${(columnCount / fullColumns) * 100}%`, marginInline: 'auto' }
    : customStyle;
  const rows = Math.ceil(cells.items.length / columnCount);
  const row = useCallback(
    (index: number) => (
      <Row key={index} row={index} columnCount={columnCount} rowClass={rowClass} {...cells} />
    ),
    [columnCount, rowClass, cells],
  );
  const allRows = () => Array.from({ length: rows }, (_, index) => row(index));
  const virtual = {
    totalCount: rows,
    itemContent: row,
    itemSize: layoutSize,
    increaseViewportBy: bufferSize,
  };

  if (autoResize) {
    return (
      <div
        ref={attach}
        className={mergeClassNames('w-full', rows === 0 && 'h-full', className)}
        style={style}
        {...GRID_KEY_HANDLERS}
        {...props}
      >
        {scrollElement && rows > 0 && <Virtuoso customScrollParent={scrollElement} {...virtual} />}
        {resolved && !scrollElement && allRows()}
      </div>
    );
  }
  const box = { ...GRID_KEY_HANDLERS, ...props, onScroll, onScrollEnd, style };
  if (rows > virtualizeAfterRows) {
    return <Virtuoso {...box} {...virtual} className={mergeClassNames(OWN_SCROLL.box, className)} />;
  }
  return (
    <div {...box} className={mergeClassNames(OWN_SCROLL.box, 'overflow-y-auto', className)}>
      {allRows()}
    </div>
  );
}
