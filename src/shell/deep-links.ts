import { type NavigateOptions, ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { removeEmptyParams } from '@/core/navigation';
import { ROUTE_PATHS, ROUTES } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { launchUrl } from '@/platform/app';
import { PendingDeepLink } from './pending-deep-link';

const APP_SCHEME = 'app.dorvane.quarnveil:';
const DEEP_LINK_PAGE_OPTIONS: NavigateOptions = { action: 'replace', direction: 'forward' };

function deepLinkPath({ protocol, host, pathname }: URL) {
  // Before version 130, Android's web view returns an empty host and a path such as "//game/tabs/home".
  if (protocol === APP_SCHEME) return `/${host}${pathname}`.replace(/^\/+/, '/');
  return protocol === 'https:' || protocol === 'http:' ? pathname : null;
}

/** Returns the route of a link, or null if the link doesn't belong to the game. */
export function parseDeepLink(link: string) {
  let url: URL;
  try {
    // iOS 16 has no `URL.canParse`.
    url = new URL(link);
  } catch {
    return null;
  }
  const path = deepLinkPath(url);
  return path && ROUTE_PATHS.has(path) ? path + url.search : null;
}

const pathOf = (route: string) => route.split('?')[0]!;

export const deepLinkNavOptions = (path: string) =>
  path.startsWith(ROUTES.ROOT_GAME) ? ROOT_NAV_OPTIONS : DEEP_LINK_PAGE_OPTIONS;

/** Returns the route to open now. Links to game pages wait until the user has signed in and created a player. */
export function resolveDeepLinkRoute(route: string) {
  const url = removeEmptyParams(route);
  const path = pathOf(url);
  const { isAuthed, isPlayer } = authState;
  const entryPage = isAuthed ? ROUTES.PAGE_PLAYER_CREATE : ROUTES.PAGE_LOGIN;
  if (path === ROUTES.PAGE_LOGIN || path === ROUTES.PAGE_PLAYER_CREATE) {
    if (isPlayer) return null;
    return path === ROUTES.PAGE_LOGIN ? url.replace(path, entryPage) : url;
  }
  if (!path.startsWith(ROUTES.ROOT_GAME) || isPlayer) return url;
  PendingDeepLink.set(url);
  return entryPage;
}

let consumed = false;

/** Whether `consumeLaunchDeepLink` has replaced the URL. */
export const launchDeepLinkConsumed = () => consumed;

/**
 * If a link has started the app, replaces the URL with the link's route before the router starts. Returns whether the
 * URL was replaced.
 */
export async function consumeLaunchDeepLink() {
  const link = await launchUrl();
  const parsed = link && parseDeepLink(link);
  const route = parsed && resolveDeepLinkRoute(parsed);
  if (!route) return false;
  history.replaceState(history.state, '', route);
  consumed = true;
  return true;
}
