import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';

const TAB_SCROLL_EDGE_PX = 5;

export interface ScrollHints {
  start: boolean;
  end: boolean;
}

/** In which directions more tabs follow. In right-to-left layouts, `scrollLeft` is negative. */
function scrollHints({ scrollLeft, scrollWidth, clientWidth }: Element): ScrollHints {
  const overflow = scrollWidth - clientWidth;
  const scrolled = Math.abs(scrollLeft);
  if (overflow <= TAB_SCROLL_EDGE_PX) return { start: false, end: false };
  return { start: scrolled > TAB_SCROLL_EDGE_PX, end: overflow - scrolled > TAB_SCROLL_EDGE_PX };
}

function centerActiveTab(list: HTMLElement) {
  const active = list.querySelector<HTMLElement>('[data-state="active"]');
  if (!active) return;
  const [outer, inner] = [list.getBoundingClientRect(), active.getBoundingClientRect()];
  list.scrollLeft += inner.left + inner.width / 2 - (outer.left + outer.width / 2);
}

/**
 * Scrolls the active tab to the center: at first, when the list is resized, and when `tab` or `position` changes.
 * `position` is any value that changes when the active tab has moved. Also returns in which directions more tabs follow.
 */
export function useTabScroll(listRef: RefObject<HTMLElement | null>, tab: string, position: number | string) {
  const [hints, setHints] = useState<ScrollHints>({ start: false, end: false });
  const update = useCallback(() => {
    if (!listRef.current) return;
    const next = scrollHints(listRef.current);
    setHints((last) => (last.start === next.start && last.end === next.end ? last : next));
  }, [listRef]);

  useLayoutEffect(() => {
    const list = listRef.current;
    if (!list) return;
    const settle = () => {
      centerActiveTab(list);
      update();
    };
    settle();
    const observer = new ResizeObserver(settle);
    observer.observe(list);
    return () => observer.disconnect();
  }, [listRef, update, tab, position]);
  // Other tabs can be added or removed.
  useLayoutEffect(update);

  return { hints, onScroll: update };
}
