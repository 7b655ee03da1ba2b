import { Children, type ComponentProps, type Key, type ReactNode, type Ref, isValidElement } from 'react';
import { Virtuoso, type VirtuosoHandle } from 'react-virtuoso';
import { mergeClassNames } from './class-names';
import { useScrollContainer } from './use-scroll-container';

interface VirtualListProps extends Pick<ComponentProps<'div'>, 'className' | 'onScroll'> {
  children?: ReactNode;
  /** Also draws rows up to this distance outside the visible area, in px. */
  bufferSize?: number;
  /** When this key changes, the list measures all rows again. */
  measureKey?: Key;
  /**
   * `auto`: the list scrolls with the scrollable element around it, if there is one. `self`: the list always scrolls
   * itself.
   */
  scrollMode?: 'auto' | 'self';
  ref?: Ref<VirtuosoHandle>;
}

/** A list of rows with different heights that draws only the rows near the visible area. */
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
          // The list ignores rows without a height, so each row has at least 1 px.
          itemContent={(_, child) => <div className="flow-root min-h-px will-change-transform">{child}</div>}
          increaseViewportBy={bufferSize}
          onScroll={onScroll}
        />
      )}
    </div>
  );
}
