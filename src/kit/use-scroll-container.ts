import { useCallback, useState } from 'react';

/**
 * Long lists find their scrolling element by `data-scroll-container`. With `tabIndex`, the arrow keys can scroll an
 * element that contains only text.
 */
export const SCROLL_CONTAINER = { 'data-scroll-container': '', tabIndex: 0 };

interface ScrollContainer {
  /** Null if no element around the list scrolls. */
  scrollElement: HTMLElement | null;
  resolved: boolean;
}

const UNRESOLVED: ScrollContainer = { scrollElement: null, resolved: false };

/** Finds the scrolling element around a list. `anchorRef` must be the `ref` of the list. */
export function useScrollContainer() {
  const [container, setContainer] = useState(UNRESOLVED);
  const anchorRef = useCallback((anchor: HTMLElement | null) => {
    if (anchor) {
      setContainer({
        scrollElement: anchor.closest<HTMLElement>('[data-scroll-container]'),
        resolved: true,
      });
    }
  }, []);
  return { anchorRef, ...container };
}
