import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { loadTranslation } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { TokenStore } from '@/net/token-store';
import { PAGES } from '../pages';
import { preloadPage } from '../router/route-definition';
import { isAuthCallbackPage, loadPlayer } from './connect-player';
import { firstLanguage } from './first-texts';
import { preloadGame } from './load-game';

/**
 * Connects before the first render, because connecting takes longer than everything else. If it fails, later code
 * connects again and reports the error.
 */
async function connectEarly() {
  await authState.initialize();
  if (!authState.isPlayer || isAuthCallbackPage()) return;
  // Create the manager first, so that it receives the event of this connection.
  resolve(ConnectionManager);
  const [socket, { playerStore }] = await Promise.all([
    resolve(RsocketClient).connect(null),
    import('@/player/player-store'),
  ]);
  if (socket) await loadPlayer(playerStore);
}

/** Preloads what the first page of a signed-in user probably needs. Errors are handled when the files are needed. */
function preloadGamePage() {
  if (!resolve(TokenStore).current) return;
  const ignore = () => {};
  preloadPage(ROUTES.ROOT_GAME);
  connectEarly().catch(ignore);
  const { pathname } = location;
  if (pathname === ROUTES.ROOT || pathname === ROUTES.TAB_HOME) PAGES.TAB_HOME().catch(ignore);
  else preloadGame();
}

/** Resolves when the texts have loaded or failed to load. */
export async function preloadFirstPage() {
  const texts = loadTranslation(firstLanguage);
  preloadGamePage();
  await texts.catch(() => {});
}
