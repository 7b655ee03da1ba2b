/*
 * Derives the page history from the router's location, and tells components whether the player can
 * go back.
 */
import { createContext, useContext, useState } from 'react';
import { type Location, useLocation } from 'react-router-dom';
import {
  type NavigationState,
  type PageHistory,
  canGoBack,
  historyPosition,
  nextHistory,
} from './page-history';

export const PageHistoryContext = createContext<PageHistory>({ entries: [], move: 'none' });

const nextPages = (last: PageHistory | null, { pathname, search, state }: Location) =>
  nextHistory(
    last,
    { position: historyPosition(), url: pathname + search },
    (state as NavigationState) ?? {},
  );

export function usePageHistory() {
  const location = useLocation();
  const [last, setLast] = useState(() => ({ location, pages: nextPages(null, location) }));
  // The router's location object marks a navigation, so `nextHistory` is applied once for each new
  // one. Setting the state during rendering makes React render again at once, and this check then
  // ends the repetition.
  if (last.location === location) return last.pages;
  const pages = nextPages(last.pages, location);
  setLast({ location, pages });
  return pages;
}

export const useCanGoBack = () => canGoBack(useContext(PageHistoryContext));
