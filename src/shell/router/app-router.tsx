import { IonRouterOutlet, useIonRouter } from '@ionic/react';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useLocation } from 'react-router-dom';
import { ErrorCode } from '@/proto-enums';
import { playSound, SoundId } from '../audio';
import { useRouteBackground } from '../background/use-route-background';
import { eventBus, type NavigateOptions, ROOT_NAV_OPTIONS } from '../event-bus';
import { locationStore } from '../location-store';
import { isDuplicateNavigation, isSameUrl, targetUrl } from '../navigation';
import { ROUTES } from '../routes';
import { ROOT_ROUTES } from './root-routes';
import { preloadPage } from './route-definition';
import { buildRoutes } from './route-guard';
import { usePageTransition } from './use-page-transition';

type IonRouter = ReturnType<typeof useIonRouter>;

/** The roots, and the pages behind the bottom tabs. */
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

/** Opens an address without asking whether it is open already. */
export function pushUrl(router: IonRouter, url: string, options: NavigateOptions = {}) {
  const { action = 'push', direction = 'forward', unmount, animationBuilder } = options;
  preloadPage(url.split('?')[0]!);
  router.push(url, direction, action, { unmount }, animationBuilder as Parameters<IonRouter['push']>[4]);
}

/** Carries out what the screens ask for by events. */
function useNavigationEvents() {
  const current = { router: useIonRouter(), location: useLocation() };
  const latest = useRef(current);
  useLayoutEffect(() => {
    latest.current = current;
  });

  useEffect(() => {
    const removers = [
      eventBus.on('navigateTo', (target, options = {}) => {
        const { router, location } = latest.current;
        const { action = 'push', direction = 'forward' } = options;
        const url = targetUrl(target, options);
        if (isSameUrl(location.pathname, location.search, url)) return;
        if (isDuplicateNavigation(url, direction, action)) return;
        pushUrl(router, url, options);
      }),
      eventBus.on('navigateBack', () => latest.current.router.goBack()),
      eventBus.on('error', (code) => {
        if (code !== ErrorCode.ACCESS_DENIED && code !== ErrorCode.PERMISSION_DENIED) return;
        pushUrl(latest.current.router, ROUTES.PAGE_ERROR_403, ROOT_NAV_OPTIONS);
      }),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);
}

export function AppRouter() {
  const location = useLocation();
  const { pathname, search } = location;
  useNavigationEvents();
  useRouteBackground(pathname, search);
  useEffect(() => locationStore.update(location), [location]);

  const lastPath = useRef(pathname);
  useEffect(() => {
    if (lastPath.current !== pathname && !SILENT_TRANSITION_ROUTES.has(pathname)) {
      playSound(SoundId.effPageTransition);
    }
    lastPath.current = pathname;
  }, [pathname]);

  return (
    <IonRouterOutlet id="app-router" {...usePageTransition()}>
      {buildRoutes(ROOT_ROUTES)}
    </IonRouterOutlet>
  );
}
