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

const follow = (last: PageHistory | null, { pathname, search, state }: Location) =>
  nextHistory(
    last,
    { position: historyPosition(), url: pathname + search },
    (state as NavigationState) ?? {},
  );

export function usePageHistory() {
  const location = useLocation();
  const [followed, setFollowed] = useState(() => ({ location, pages: follow(null, location) }));
  if (followed.location === location) return followed.pages;
  const pages = follow(followed.pages, location);
  setFollowed({ location, pages });
  return pages;
}

export const useCanGoBack = () => canGoBack(useContext(PageHistoryContext));
