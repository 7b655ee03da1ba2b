/*
 * Turns event bus requests into React Router navigation and renders the page stack inside the page
 * history context. A `navigateTo` event passes the block, same-URL and duplicate checks, then
 * either goes back one entry or reaches `openUrl`, which starts loading the page code before it
 * changes the URL. The listeners are added once, so they read the current values from a ref that
 * is refreshed after each render.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { type Location, type NavigateFunction, useLocation, useNavigate } from 'react-router-dom';
import { playSound, SoundId } from '@/audio';
import { eventBus, type NavigateOptions, ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { isDuplicateNavigation, isSameUrl, navigateTo, targetUrl } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { isNavigationBlocked } from '@/page/navigation-block';
import { type NavigationState, canGoBack } from '@/page/page-history';
import { PageHistoryContext, usePageHistory } from '@/page/page-history-context';
import { ErrorCode } from '@/proto-enums';
import { useRouteBackground } from '../background/use-route-background';
import { useOutsideGameVersionCheck } from '../update/use-outside-game-version-check';
import { PageStack } from './page-stack';
import { ROOT_ROUTES } from './root-routes';
import { startLoadingPage, waitForPageCode } from './route-definition';

/**
 * Opening one of these paths plays no transition sound. The match is exact, so a longer path below
 * one of them still plays it.
 */
const SILENT_TRANSITION_ROUTES: ReadonlySet<string> = new Set([
  ROUTES.ROOT,
  ROUTES.ROOT_GAME,
  ROUTES.ROOT_GAME_TABS,
  ROUTES.TABS_CAMPAIGN,
  ROUTES.TAB_BAG,
  ROUTES.TAB_CHARACTER,
  ROUTES.TAB_HERO,
  ROUTES.TAB_HOME,
  ROUTES.TAB_SOCIAL,
]);

/** Opens a URL. Unlike `navigateTo`, this also works if the URL is already open. */
export function openUrl(navigate: NavigateFunction, url: string, options: NavigateOptions = {}) {
  const { action = 'push', direction, unmount } = options;
  // Only the path is passed on: `/a?tab=2` gives `/a`.
  startLoadingPage(url.split('?')[0]!);
  navigate(url, { replace: action === 'replace', state: { direction, unmount } satisfies NavigationState });
}

export function AppRouter() {
  const location = useLocation();
  const navigate = useNavigate();
  const pages = usePageHistory();
  const { pathname, search } = location;

  const leavingLocation = useRef<Location>(null);
  // Without this ref, the listeners would keep using the location and page history of the first
  // render.
  const latest = useRef({ location, navigate, pages });
  useLayoutEffect(() => {
    latest.current = { location, navigate, pages };
  });
  // The effects of the first page can already navigate, so add the listeners earlier, in a layout effect.
  useLayoutEffect(() => {
    const removers = [
      eventBus.on('navigateTo', (target, options = {}) => {
        if (isNavigationBlocked()) return;
        const { action = 'push', direction = 'forward' } = options;
        const url = targetUrl(target, options);
        const { navigate: navigateNow, pages: history } = latest.current;
        // Don't use `latest.current.location`: it still has the old URL while React renders the next page.
        const { pathname: path, search: query } = window.location;
        if (isSameUrl(path, query, url)) return;
        if (isDuplicateNavigation(path + query, url, direction, action)) return;
        // If the previous history entry has the same URL, go back to it instead of creating a duplicate.
        if (action === 'replace' && direction !== 'root' && history.entries.at(-2)?.url === url)
          navigateNow(-1);
        else openUrl(navigateNow, url, options);
      }),
      eventBus.on('navigateBack', () => {
        if (isNavigationBlocked()) return;
        const { location: from, navigate: navigateNow, pages: history } = latest.current;
        // Ignore further calls until the page has changed. Otherwise, a double tap could leave the game.
        if (leavingLocation.current === from) return;
        // The router creates a new location object for each navigation, so comparing by identity
        // unlocks going back after any navigation, even one to the same URL.
        leavingLocation.current = from;
        // Without an earlier page, home replaces the current entry, so going back adds no history
        // entry.
        if (canGoBack(history)) navigateNow(-1);
        else void navigateTo(ROUTES.TAB_HOME, { action: 'replace', direction: 'back' });
      }),
      eventBus.on('preloadPage', startLoadingPage),
      eventBus.on('waitForPage', waitForPageCode),
      eventBus.on('error', (code) => {
        // Other error codes don't change the page here.
        if (code !== ErrorCode.ACCESS_DENIED && code !== ErrorCode.PERMISSION_DENIED) return;
        openUrl(latest.current.navigate, ROUTES.PAGE_ERROR_403, ROOT_NAV_OPTIONS);
      }),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  useRouteBackground(pathname, search, pages.move);
  useOutsideGameVersionCheck(pathname);
  useEffect(() => locationStore.update(location), [location]);

  // Starts with the first path, so the initial page is silent. A change from `/a?tab=1` to
  // `/a?tab=2` is silent as well, since the effect depends on the path alone.
  const lastPath = useRef(pathname);
  useEffect(() => {
    if (lastPath.current !== pathname && !SILENT_TRANSITION_ROUTES.has(pathname)) {
      playSound(SoundId.effPageTransition);
    }
    lastPath.current = pathname;
  }, [pathname]);

  return (
    <PageHistoryContext value={pages}>
      <PageStack routes={ROOT_ROUTES} />
    </PageHistoryContext>
  );
}
