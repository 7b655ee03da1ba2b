import { Children, type ComponentProps, type Key, type ReactNode, isValidElement } from 'react';
import { Virtuoso } from 'react-virtuoso';
import { mergeClassNames } from './class-names';
import { useScrollContainer } from './use-scroll-container';

const DEFAULT_BUFFER = 392;

/** For grids that scroll with the page, drawer or scroll area around them, from the first row on. */
export const VIRTUAL_GRID_DEFAULTS = { autoResize: true, virtualizeAfterRows: 0 } as const;

const virtualGridRowClass = (first: boolean, rowClass?: string) =>
  mergeClassNames('grid gap-2 md:gap-3', !first && 'pt-2', rowClass);

interface VirtualGridProps<T> extends Omit<ComponentProps<'div'>, 'ref'> {
  items?: readonly T[];
  renderItem?: (item: T, index: number) => ReactNode;
  getItemKey?: (item: T, index: number) => Key;
  /** Cells in a row. */
  chunkSize?: number;
  rowClass?: string;
  /** Pixels beyond the visible area that stay drawn. */
  bufferSize?: number;
  /** Scrolls with what is around it instead of by itself. */
  autoResize?: boolean;
  /** Shorter grids that scroll by themselves draw every row. */
  virtualizeAfterRows?: number;
}

interface Cell {
  key: Key;
  node: ReactNode;
}

/** A grid of equal cells that draws only the rows near the visible area. */
export function VirtualGrid<T>({
  items,
  renderItem,
  getItemKey = (_, index) => index,
  children,
  chunkSize = 5,
  rowClass,
  bufferSize = DEFAULT_BUFFER,
  autoResize = false,
  virtualizeAfterRows = 1,
  className,
  style,
  onScroll,
  onScrollEnd,
  ...props
}: VirtualGridProps<T>) {
  const { anchorRef, resolved, scrollElement } = useScrollContainer();
  const childList = items ? [] : Children.toArray(children);
  const count = items?.length ?? childList.length;
  const rows = Math.ceil(count / chunkSize);

  function cell(index: number): Cell {
    if (items) {
      const item = items[index]!;
      return { key: getItemKey(item, index), node: renderItem?.(item, index) };
    }
    const child = childList[index];
    return { key: (isValidElement(child) && child.key) || index, node: child };
  }

  const row = (index: number) => (
    <div
      key={index}
      className={virtualGridRowClass(index === 0, rowClass)}
      style={{ gridTemplateColumns: `repeat(${chunkSize}, minmax(0, 1fr))` }}
    >
      {Array.from({ length: Math.min(chunkSize, count - index * chunkSize) }, (_, column) => {
        const { key, node } = cell(index * chunkSize + column);
        return (
          <div key={key} className="min-w-0">
            {node}
          </div>
        );
      })}
    </div>
  );

  const allRows = () => Array.from({ length: rows }, (_, index) => row(index));
  const virtual = { totalCount: rows, itemContent: row, increaseViewportBy: bufferSize };

  if (autoResize) {
    return (
      <div
        ref={anchorRef}
        className={mergeClassNames('w-full', rows === 0 && 'h-full', className)}
        style={style}
        {...props}
      >
        {scrollElement && rows > 0 && <Virtuoso customScrollParent={scrollElement} {...virtual} />}
        {resolved && !scrollElement && allRows()}
      </div>
    );
  }
  const box = { ...props, onScroll, onScrollEnd, style };
  if (rows > virtualizeAfterRows) {
    return <Virtuoso {...box} {...virtual} className={mergeClassNames('size-full', className)} />;
  }
  return (
    <div {...box} className={mergeClassNames('size-full overflow-y-auto', className)}>
      {allRows()}
    </div>
  );
}
