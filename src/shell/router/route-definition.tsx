import type { ReactNode } from 'react';
import { ROUTES, isGamePath, pathMatches } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { loadRequiredCode } from '@/platform/lazy-code';
import { PAGES, type PageLoader, type PageRoute } from '../pages';
import { loadGameCode } from '../start/load-game';
import { LazyComponent } from './lazy-component';
import { LazyPage } from './lazy-page';

interface Redirect {
  cond(): boolean;
  path: string;
}

export interface RouteDefinition {
  path: string;
  /** Whether the route contains only `path` itself, not the paths below it. */
  exact: boolean;
  /**
   * Whether the user can open the page. Default: always. Must be observable: when it becomes false, the user is
   * redirected.
   */
  cond?(): boolean;
  element: ReactNode;
  /** If `cond` returns false, the first redirect whose own `cond` returns true is used. */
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

const sources = new Map<string, LazyComponent>();

export const registerPageCode = (path: string, source: LazyComponent) => {
  sources.set(path, source);
  return source;
};

export const findPageCode = (path: string) => sources.get(path);

/** Ignores errors: the page loads its code again when it opens. */
export const startLoadingPage = (path: string) =>
  void sources
    .get(path)
    ?.load()
    .catch(() => {});

/** Loads the code of a page and never rejects. If a new release has replaced the code, the document reloads. */
export const waitForPageCode = (path: string) =>
  loadRequiredCode(async () => sources.get(path)?.load()).catch(() => {});

/** Loads the code of a page. Game pages also need the code of the frame with the bottom tabs. */
export async function loadPageWithFrame(path: string) {
  if (isGamePath(path)) await sources.get(ROUTES.ROOT_GAME)?.load();
  await sources.get(path)?.load();
}

/** Loads the code of the game together with the page: most game pages read tables and stores in their first render. */
const withGameCode =
  (loader: PageLoader): PageLoader =>
  async () =>
    (await Promise.all([loader(), loadGameCode()]))[0];

export function pageRoute(
  route: PageRoute,
  cond?: () => boolean,
  ...redirects: readonly Redirect[]
): RouteDefinition {
  const path = ROUTES[route];
  const loader = PAGES[route];
  const alone = !isGamePath(path) || path === ROUTES.TAB_HOME;
  const source = registerPageCode(path, new LazyComponent(alone ? loader : withGameCode(loader)));
  return { path, exact: true, cond, element: <LazyPage source={source} />, redirects };
}
