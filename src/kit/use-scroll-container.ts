import { useCallback, useState } from 'react';

/**
 * Props of a scrolling element. The lists in it search for `data-scroll-container` to find this element. With
 * `tabIndex`, the arrow keys can scroll it even if it contains only text.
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
