import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';

const TAB_SCROLL_EDGE_PX = 5;

/** Whether tabs are hidden at the start and at the end of a scrollable row. */
export interface ScrollHints {
  start: boolean;
  end: boolean;
}

function scrollHints({ scrollLeft, scrollWidth, clientWidth }: Element): ScrollHints {
  const overflow = scrollWidth - clientWidth;
  // In right-to-left layouts, `scrollLeft` is negative.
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
 * Scrolls a row of tabs so that the active tab is in the center. Change `layoutKey` when the tabs move, for example
 * because a tab was added.
 */
export function useTabScroll(
  listRef: RefObject<HTMLElement | null>,
  tab: string,
  layoutKey: number | string,
) {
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
  }, [listRef, update, tab, layoutKey]);
  // Runs after each render, because tabs can be added or removed.
  useLayoutEffect(update);

  return { hints, onScroll: update };
}
