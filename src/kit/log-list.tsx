import { type UIEvent, useRef } from 'react';
import { Virtuoso, type VirtuosoHandle, type VirtuosoProps } from 'react-virtuoso';

type LogListProps<Row> = Omit<VirtuosoProps<Row, unknown>, 'followOutput'> & {
  /** How it moves on to a new row. */
  follow?: 'auto' | 'smooth';
};

const LAST = { index: 'LAST', align: 'end' } as const;

/** Opens at its last row and follows new ones, unless the player reads further up. */
export function LogList<Row>({ follow = 'auto', atBottomThreshold = 5, ...props }: LogListProps<Row>) {
  const list = useRef<VirtuosoHandle>(null);
  const touched = useRef(false);
  const place = useRef({ top: 0, height: 0, away: false });
  const touch = () => void (touched.current = true);
  const onScroll = ({ currentTarget }: UIEvent<HTMLElement>) => {
    const { scrollTop: top, scrollHeight: height, clientHeight } = currentTarget;
    const atEnd = height - top - clientHeight <= atBottomThreshold;
    const { current: before } = place;
    // While its rows are being measured the list moves up by itself, too.
    const movedUp = touched.current && top < before.top && height === before.height;
    place.current = { top, height, away: !atEnd && (movedUp || before.away) };
  };
  // After a touch it jumps, since no finger can hold a list that glides.
  const pace = () => (touched.current ? 'auto' : follow);
  const stay = () => place.current.away || list.current?.scrollToIndex({ ...LAST, behavior: pace() });
  return (
    <Virtuoso
      ref={list}
      initialTopMostItemIndex={LAST}
      atBottomThreshold={atBottomThreshold}
      // A list that glides gets to new rows before a slow phone has drawn them.
      increaseViewportBy={{ top: 0, bottom: 300 }}
      followOutput={() => !place.current.away && pace()}
      // By itself the list looks for its last row for so short a time that a slow phone has not measured the rows yet,
      // and a row that grows, as by its translation, would take it away from its end. It tells of a height before that
      // is drawn, and can't go there yet.
      totalListHeightChanged={() => requestAnimationFrame(stay)}
      onScroll={onScroll}
      onPointerDown={touch}
      onWheel={touch}
      onKeyDown={touch}
      {...props}
    />
  );
}
