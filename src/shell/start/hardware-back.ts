/*
 * Answers the hardware back button. Whatever `backButtonRegistry` can close goes first, and only
 * then does the current path choose between the exit dialog, the home tab and normal back
 * navigation.
 */
import { navigateBack, navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { backButtonRegistry } from '@/kit/back-button';
import { onHardwareBack } from '@/platform/app';

const EXIT_CONFIRM_PATHS: ReadonlySet<string> = new Set([
  ROUTES.ROOT_GAME_TABS,
  ROUTES.TAB_HOME,
  ROUTES.PAGE_LOGIN,
  ROUTES.PAGE_PLAYER_CREATE,
]);
const HOME_REDIRECT_TABS: ReadonlySet<string> = new Set([
  ROUTES.TAB_BAG,
  ROUTES.TAB_CHARACTER,
  ROUTES.TAB_ADVENTURE,
  ROUTES.TAB_HERO,
]);

async function goBack() {
  const { pathname } = location;
  if (backButtonRegistry.tryCloseTop()) return;
  // The dialog is imported on demand, so its code loads with the first press that needs it.
  if (EXIT_CONFIRM_PATHS.has(pathname)) (await import('../exit-game-dialog')).openExitGameDialog();
  else if (HOME_REDIRECT_TABS.has(pathname)) await navigateTo(ROUTES.TAB_HOME);
  else await navigateBack();
}

export const listenToHardwareBack = () => onHardwareBack(goBack);
