import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { TokenStore } from '@/net/token-store';
import { resolve } from '../container';
import { loadLocalConfig } from '../local-config';
import { PAGES } from '../pages';
import { preloadPage } from '../router/route-definition';
import { ROUTES } from '../routes';
import { preloadGame } from './load-game';

/**
 * Begins to fetch what the first page will most likely need, while React is still at its first render. Whoever
 * needs it later shares the request and deals with its failure.
 */
export function fetchFirstPage() {
  const ignore = () => {};
  loadTranslation(resolveLanguage(loadLocalConfig().locale || navigator.language)).catch(ignore);
  if (!resolve(TokenStore).token) return;
  preloadPage(ROUTES.ROOT_GAME);
  import('@/net/open-channel').catch(ignore);
  const { pathname } = location;
  if (pathname === ROUTES.ROOT || pathname === ROUTES.TAB_HOME) PAGES.HomePage!().catch(ignore);
  else preloadGame();
}
