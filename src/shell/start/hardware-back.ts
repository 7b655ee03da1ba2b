import { backButtonRegistry } from '@/kit/back-button';
import { platformName } from '@/platform/native';
import { navigateTo } from '../navigation';
import { ROUTES } from '../routes';

interface BackButtonEvent extends Event {
  detail: { register(priority: number, handler: (processNextHandler: () => void) => void): void };
}

const EXIT_CONFIRM_PATHS: readonly string[] = [
  ROUTES.ROOT_GAME_TABS,
  ROUTES.TAB_HOME,
  ROUTES.PAGE_LOGIN,
  ROUTES.PAGE_PLAYER_CREATE,
];
const HOME_REDIRECT_TABS: readonly string[] = [
  ROUTES.TAB_BAG,
  ROUTES.TAB_CHARACTER,
  ROUTES.TAB_ADVENTURE,
  ROUTES.TAB_HERO,
];

const OVERLAY_PRIORITY = 10;
const ROOT_PAGE_PRIORITY = 9;

/** First what is open closes, then a root page asks or leads home, then the page stack goes back. */
function onBackButton(event: Event) {
  const { register } = (event as BackButtonEvent).detail;
  register(OVERLAY_PRIORITY, (next) => {
    if (!backButtonRegistry.tryCloseTop()) next();
  });
  if (platformName !== 'android') return;
  register(ROOT_PAGE_PRIORITY, async (next) => {
    const { pathname } = location;
    if (EXIT_CONFIRM_PATHS.includes(pathname)) (await import('../exit-game-dialog')).openExitGameDialog();
    else if (HOME_REDIRECT_TABS.includes(pathname)) await navigateTo(ROUTES.TAB_HOME);
    else next();
  });
}

export function handleHardwareBack() {
  document.addEventListener('ionBackButton', onBackButton);
  return () => document.removeEventListener('ionBackButton', onBackButton);
}
