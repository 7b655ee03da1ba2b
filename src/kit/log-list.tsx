import { useRef } from 'react';
import { Virtuoso, type VirtuosoHandle, type VirtuosoProps } from 'react-virtuoso';

type LogListProps<Row> = Omit<VirtuosoProps<Row, unknown>, 'followOutput'> & {
  /** How it moves on to a new row. */
  follow?: 'auto' | 'smooth';
};

const LAST = { index: 'LAST', align: 'end' } as const;

/** Opens at its last row and follows new ones, unless the player reads further up. */
export function LogList<Row>({ follow = 'auto', ...props }: LogListProps<Row>) {
  const list = useRef<VirtuosoHandle>(null);
  const touched = useRef(false);
  const touch = () => void (touched.current = true);
  return (
    <Virtuoso
      ref={list}
      initialTopMostItemIndex={LAST}
      followOutput={(atEnd) => atEnd && follow}
      // By itself the list looks for its last row for so short a time that a slow phone has not measured the rows yet.
      totalListHeightChanged={() =>
        touched.current || list.current?.scrollToIndex({ ...LAST, behavior: follow })
      }
      onPointerDown={touch}
      onWheel={touch}
      onKeyDown={touch}
      {...props}
    />
  );
}
