import type { ReactNode } from 'react';
import { ROUTES, isGamePath, pathMatches } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { needCode } from '@/platform/late-code';
import { PAGES, type PageLoader, type PageRoute } from '../pages';
import { fetchGame } from '../start/load-game';
import { PageCode } from './page-code';
import { PageSource } from './page-source';

interface Redirect {
  cond(): boolean;
  path: string;
}

export interface RouteDefinition {
  path: string;
  /** False: every address below the path as well. */
  exact: boolean;
  /**
   * Who may see the page: read while rendering, so a change of the session moves the user on. Absent: every
   * user.
   */
  cond?(): boolean;
  element: ReactNode;
  /** Where to go when the condition fails: the first whose own condition holds. */
  redirects: readonly Redirect[];
}

export const coversPath = ({ path, exact }: RouteDefinition, pathname: string) =>
  exact ? pathname === path : pathMatches(pathname, path);

export const signedIn = () => authState.isAuthed;
export const signedOut = () => !authState.isAuthed;
export const isPlayer = () => authState.isPlayer;

export const toLogin: Redirect = { cond: signedOut, path: ROUTES.PAGE_LOGIN };
export const toPlayerCreate: Redirect = { cond: signedIn, path: ROUTES.PAGE_PLAYER_CREATE };
export const toGame: Redirect = { cond: isPlayer, path: ROUTES.ROOT_GAME_TABS };

const sources = new Map<string, PageSource>();

export const registerPageSource = (path: string, source: PageSource) => {
  sources.set(path, source);
  return source;
};

export const pageSource = (path: string) => sources.get(path);

/** Fetches the code of an address that is about to open. */
export const preloadPage = (path: string) => sources.get(path)?.preload();

/** Settles when the code is there or can't be had. For code that is lost the document loads anew. */
export const pageAtHand = (path: string) => needCode(async () => sources.get(path)?.load()).catch(() => {});

/** Settles when an address can be drawn at once, the frame around it included. */
export async function pageReady(path: string) {
  if (isGamePath(path)) await sources.get(ROUTES.ROOT_GAME)?.load();
  await sources.get(path)?.load();
}

/** Most pages of the game read tables and stores as soon as they draw; the home town can show itself before. */
const withGame =
  (loader: PageLoader): PageLoader =>
  async () =>
    (await Promise.all([loader(), fetchGame()]))[0];

export function pageRoute(
  route: PageRoute,
  cond?: () => boolean,
  ...redirects: readonly Redirect[]
): RouteDefinition {
  const path = ROUTES[route];
  const loader = PAGES[route];
  const alone = !isGamePath(path) || path === ROUTES.TAB_HOME;
  const source = registerPageSource(path, new PageSource(alone ? loader : withGame(loader)));
  return { path, exact: true, cond, element: <PageCode source={source} />, redirects };
}
