import { launchDeepLinkConsumed, parseDeepLink, resolveDeepLinkRoute } from './deep-links';

const OPEN_DELAY_MS = 100;
const REPEAT_WINDOW_MS = 1000;

/**
 * Opens links that the system sends to the running app. Repeated links are ignored. If several links arrive at once,
 * only the last one opens.
 */
export function createDeepLinkHandler(open: (route: string) => void) {
  const lastSeen = new Map<string, number>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const schedule = (route: string | null) => {
    if (!route) return;
    clearTimeout(timer);
    timer = setTimeout(() => open(route), OPEN_DELAY_MS);
  };
  const handle = (link: string) => {
    const parsed = parseDeepLink(link);
    schedule(parsed && resolveDeepLinkRoute(parsed));
  };
  const remember = (link: string) => void lastSeen.set(link, Date.now());

  return {
    schedule,
    handleLaunchLink(link: string) {
      if (launchDeepLinkConsumed()) remember(link);
      else handle(link);
    },
    handleOpenedLink(link: string) {
      const last = lastSeen.get(link);
      if (last !== undefined && Date.now() - last < REPEAT_WINDOW_MS) return;
      remember(link);
      handle(link);
    },
    dispose: () => clearTimeout(timer),
  };
}
