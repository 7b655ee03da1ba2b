import { type UIEvent, useRef } from 'react';
import { Virtuoso, type VirtuosoHandle, type VirtuosoProps } from 'react-virtuoso';

type LogListProps<Row> = Omit<VirtuosoProps<Row, unknown>, 'followOutput'> & {
  scrollBehavior?: 'auto' | 'smooth';
};

const LAST = { index: 'LAST', align: 'end' } as const;

/** A list that opens at its last row and scrolls to new rows, unless the player has scrolled up. */
export function LogList<Row>({
  scrollBehavior = 'auto',
  atBottomThreshold = 5,
  ...props
}: LogListProps<Row>) {
  const list = useRef<VirtuosoHandle>(null);
  const hasTouched = useRef(false);
  const position = useRef({ top: 0, height: 0, isScrolledUp: false });
  const markTouched = () => void (hasTouched.current = true);
  const onScroll = ({ currentTarget }: UIEvent<HTMLElement>) => {
    const { scrollTop: top, scrollHeight: height, clientHeight } = currentTarget;
    const atEnd = height - top - clientHeight <= atBottomThreshold;
    const { current: before } = position;
    // If the height has changed, the list has measured its rows and moved itself: the player hasn't scrolled.
    const movedUp = hasTouched.current && top < before.top && height === before.height;
    position.current = { top, height, isScrolledUp: !atEnd && (movedUp || before.isScrolledUp) };
  };
  // A finger can't stop smooth scrolling, so jump if the player has already touched the list.
  const behavior = () => (hasTouched.current ? 'auto' : scrollBehavior);
  const stayAtEnd = () =>
    position.current.isScrolledUp || list.current?.scrollToIndex({ ...LAST, behavior: behavior() });
  return (
    <Virtuoso
      ref={list}
      initialTopMostItemIndex={LAST}
      atBottomThreshold={atBottomThreshold}
      // Also draws the rows just below the visible ones. Slow phones would otherwise show a gap while scrolling.
      increaseViewportBy={{ top: 0, bottom: 300 }}
      followOutput={() => !position.current.isScrolledUp && behavior()}
      // A row can become higher, for example when its text is translated. The new height isn't drawn yet, so scroll in
      // the next frame.
      totalListHeightChanged={() => requestAnimationFrame(stayAtEnd)}
      onScroll={onScroll}
      onPointerDown={markTouched}
      onWheel={markTouched}
      onKeyDown={markTouched}
      {...props}
    />
  );
}
