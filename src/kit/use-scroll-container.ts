import { useCallback, useState } from 'react';

/**
 * Marks what long lists scroll with: the content of a page, a drawer, a dialog or a scroll area. It takes the focus,
 * so that arrow keys scroll it where there is nothing but text.
 */
export const SCROLL_CONTAINER = { 'data-scroll-container': '', tabIndex: 0 };

interface ScrollContainer {
  /** Null where nothing around the list scrolls. */
  scrollElement: HTMLElement | null;
  resolved: boolean;
}

const UNRESOLVED: ScrollContainer = { scrollElement: null, resolved: false };

/** Finds the scroll element around the list that carries `anchorRef`. */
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
