import { createContext, useContext, useEffect, useRef } from 'react';

/** What a page knows of its own place in the page stack. */
interface PageView {
  pageEl: HTMLElement | null;
  /** The page is the current one, not behind others. */
  visible: boolean;
}

/** Panes and dialogs stand in no page and are always in view. */
export const NO_PAGE: PageView = { pageEl: null, visible: true };
export const PageViewContext = createContext(NO_PAGE);

/** Off in panes, which stand beside the page. */
export const useInPage = () => useContext(PageViewContext) !== NO_PAGE;
export const usePageVisible = () => useContext(PageViewContext).visible;

function useOnVisible(wanted: boolean, callback: () => void) {
  const visible = usePageVisible();
  const latest = useRef(callback);
  const entered = useRef(false);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (visible === wanted && (wanted || entered.current)) latest.current();
    entered.current ||= visible;
  }, [visible, wanted]);
}

/** Runs whenever the page comes into view, the first time included. */
export const usePageEnter = (callback: () => void) => useOnVisible(true, callback);

/** Runs whenever another page takes the place of this one. */
export const usePageLeave = (callback: () => void) => useOnVisible(false, callback);
