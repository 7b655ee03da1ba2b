import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { loadTranslation } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { TokenStore } from '@/net/token-store';
import { PAGES } from '../pages';
import { preloadPage } from '../router/route-definition';
import { firstLanguage } from './first-texts';
import { isAuthCallbackPage, meetPlayer } from './follow-session';
import { preloadGame } from './load-game';

/**
 * The way to the server takes longest, and the town waits for its player: the question is on its way before
 * the page is drawn. Code that needs the connection later finds it open, or opens it and reports why it
 * can't.
 */
async function connectEarly() {
  await authState.initialize();
  if (!authState.isPlayer || isAuthCallbackPage()) return;
  // Made now, so that it sees the connection come.
  resolve(ConnectionManager);
  const [socket, { playerStore }] = await Promise.all([
    resolve(RsocketClient).connect(null),
    import('@/player/player-store'),
  ]);
  if (socket) await meetPlayer(playerStore);
}

/**
 * Begins to fetch what the first page will most likely need. Code that needs it later shares the request and
 * deals with its failure.
 */
function fetchFirstPage() {
  if (!resolve(TokenStore).token) return;
  const ignore = () => {};
  preloadPage(ROUTES.ROOT_GAME);
  connectEarly().catch(ignore);
  const { pathname } = location;
  if (pathname === ROUTES.ROOT || pathname === ROUTES.TAB_HOME) PAGES.TAB_HOME().catch(ignore);
  else preloadGame();
}

/** Settles when there are words to show, or none to be had for now. */
export async function firstPageBegun() {
  const texts = loadTranslation(firstLanguage);
  fetchFirstPage();
  await texts.catch(() => {});
}
