import { createContext, useContext, useEffect, useRef } from 'react';

interface PageView {
  pageEl: HTMLElement | null;
  /** Whether the page is visible, not covered by another one. */
  visible: boolean;
}

/** The `PageViewContext` of side panes and dialogs. They belong to no page and are always visible. */
export const NO_PAGE: PageView = { pageEl: null, visible: true };
export const PageViewContext = createContext(NO_PAGE);

/** Whether the component is in a page, not in a side pane or dialog. */
export const useInPage = () => useContext(PageViewContext) !== NO_PAGE;
export const usePageVisible = () => useContext(PageViewContext).visible;

function useOnVisible(whenVisible: boolean, callback: () => void) {
  const visible = usePageVisible();
  const latest = useRef(callback);
  const entered = useRef(false);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (visible === whenVisible && (whenVisible || entered.current)) latest.current();
    entered.current ||= visible;
  }, [visible, whenVisible]);
}

/** Calls `callback` when the page opens and whenever the player returns to it. */
export const usePageEnter = (callback: () => void) => useOnVisible(true, callback);

/** Calls `callback` whenever another page covers this one. */
export const usePageLeave = (callback: () => void) => useOnVisible(false, callback);
