import { Children, type ComponentProps, type Key, type ReactNode, type Ref, isValidElement } from 'react';
import { Virtuoso, type VirtuosoHandle } from 'react-virtuoso';
import { mergeClassNames } from './class-names';
import { useScrollContainer } from './use-scroll-container';

interface VirtualListProps extends Pick<ComponentProps<'div'>, 'className' | 'onScroll'> {
  /** The rows. */
  children?: ReactNode;
  /** Pixels beyond the visible area that stay drawn. */
  bufferSize?: number;
  /** Every row is measured again when it changes. */
  measureKey?: Key;
  /** "auto" scrolls with what is around the list, "self" always by itself. */
  scrollMode?: 'auto' | 'self';
  ref?: Ref<VirtuosoHandle>;
}

/** A list of rows of any height that draws only those near the visible area. */
export function VirtualList({
  children,
  bufferSize = 392,
  className,
  onScroll,
  measureKey,
  scrollMode = 'auto',
  ref,
}: VirtualListProps) {
  const { anchorRef, resolved, scrollElement } = useScrollContainer();
  const attached = scrollMode === 'auto' && scrollElement;
  const rows = Children.toArray(children);
  return (
    <div ref={anchorRef} className={mergeClassNames('w-full', !attached && 'h-full min-h-0', className)}>
      {resolved && (
        <Virtuoso
          key={measureKey}
          ref={ref}
          customScrollParent={attached || undefined}
          data={rows}
          computeItemKey={(index, child) => (isValidElement(child) && child.key) || index}
          // A row without height would never be measured.
          itemContent={(_, child) => <div className="flow-root min-h-px will-change-transform">{child}</div>}
          increaseViewportBy={bufferSize}
          onScroll={onScroll}
        />
      )}
    </div>
  );
}
