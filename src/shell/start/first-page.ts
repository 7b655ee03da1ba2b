import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { TokenStore } from '@/net/token-store';
import { resolve } from '../container';
import { loadLocalConfig } from '../local-config';
import { authScene } from '../login/auth-scene-gate';
import { PAGES } from '../pages';
import { pageReady, preloadPage } from '../router/route-definition';
import { ROUTES, isGamePath } from '../routes';
import { preloadGame } from './load-game';

/**
 * Begins to fetch what the first page will most likely need, while React is still at its first render. Whoever
 * needs it later shares the request and deals with its failure.
 */
export function fetchFirstPage() {
  const ignore = () => {};
  loadTranslation(resolveLanguage(loadLocalConfig().locale || navigator.language)).catch(ignore);
  if (!resolve(TokenStore).token) {
    authScene.preload();
    preloadPage(ROUTES.PAGE_LOGIN);
    return;
  }
  preloadPage(ROUTES.ROOT_GAME);
  preloadGame();
  PAGES.HomePage!().catch(ignore);
}

/** Settles when the page of the current address can be drawn at once. */
export async function firstPageReady() {
  const { pathname } = location;
  await Promise.all([pageReady(pathname), isGamePath(pathname) || authScene.load()]);
}
