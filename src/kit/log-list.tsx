import { type UIEvent, useRef } from 'react';
import { Virtuoso, type VirtuosoHandle, type VirtuosoProps } from 'react-virtuoso';

type LogListProps<Row> = Omit<VirtuosoProps<Row, unknown>, 'followOutput'> & {
  /** How the list scrolls to new rows. */
  follow?: 'auto' | 'smooth';
};

const LAST = { index: 'LAST', align: 'end' } as const;

/** A list that opens at its last row and scrolls to new rows, unless the player has scrolled up. */
export function LogList<Row>({ follow = 'auto', atBottomThreshold = 5, ...props }: LogListProps<Row>) {
  const list = useRef<VirtuosoHandle>(null);
  const touched = useRef(false);
  const place = useRef({ top: 0, height: 0, away: false });
  const touch = () => void (touched.current = true);
  const onScroll = ({ currentTarget }: UIEvent<HTMLElement>) => {
    const { scrollTop: top, scrollHeight: height, clientHeight } = currentTarget;
    const atEnd = height - top - clientHeight <= atBottomThreshold;
    const { current: before } = place;
    // The list also moves up while it measures its rows, but then its height changes, too.
    const movedUp = touched.current && top < before.top && height === before.height;
    place.current = { top, height, away: !atEnd && (movedUp || before.away) };
  };
  // After a touch, don't scroll smoothly: the player couldn't stop the movement with a finger.
  const pace = () => (touched.current ? 'auto' : follow);
  const stay = () => place.current.away || list.current?.scrollToIndex({ ...LAST, behavior: pace() });
  return (
    <Virtuoso
      ref={list}
      initialTopMostItemIndex={LAST}
      atBottomThreshold={atBottomThreshold}
      // Smooth scrolling could reach new rows before a slow phone has drawn them.
      increaseViewportBy={{ top: 0, bottom: 300 }}
      followOutput={() => !place.current.away && pace()}
      // Stay at the end whenever the height changes. Slow phones measure rows late, and a translation makes a row
      // higher. The new height isn't drawn yet when this function is called, so scroll in the next frame.
      totalListHeightChanged={() => requestAnimationFrame(stay)}
      onScroll={onScroll}
      onPointerDown={touch}
      onWheel={touch}
      onKeyDown={touch}
      {...props}
    />
  );
}
