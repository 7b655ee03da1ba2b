import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { loadTranslation } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { TokenStore } from '@/net/token-store';
import { PAGES } from '../pages';
import { startLoadingPage } from '../router/route-definition';
import { isAuthCallbackPage, loadPlayer } from './connect-player';
import { firstLanguage } from './first-texts';
import { loadGameCode } from './load-game';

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

/**
 * Connects a signed-in user and starts loading the code of the first page. Ignores errors: later code repeats each step
 * that has failed.
 */
function startGameEarly() {
  if (!resolve(TokenStore).current) return;
  const ignore = () => {};
  startLoadingPage(ROUTES.ROOT_GAME);
  connectEarly().catch(ignore);
  const { pathname } = location;
  if (pathname === ROUTES.ROOT || pathname === ROUTES.TAB_HOME) PAGES.TAB_HOME().catch(ignore);
  else loadGameCode().catch(ignore);
}

/** Prepares the first render. Resolves when the texts have loaded or failed to load. */
export async function prepareFirstPage() {
  const texts = loadTranslation(firstLanguage);
  startGameEarly();
  await texts.catch(() => {});
}
