import { preloadMessageModules } from '@/alias/preload';
import { logger } from '@/core/logger';
import { Replay } from '@/core/replay';
import { sleep } from '@/core/timing';
import { gameTextsReady } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { needCode } from '@/platform/late-code';

const RETRY_MS = 3000;
const game = new Replay<unknown>();

/** What every screen of the game may read. */
export const fetchGame = () =>
  game.resolve(() => Promise.all([preloadMessageModules(), import('@/features'), gameTextsReady()]));

/** Ahead of need; a failure shows when the game is entered. */
export const preloadGame = () => void fetchGame().catch(() => {});

/**
 * Fetches what only a player needs: the stores of all features, the records that their messages are made of,
 * and the names of things. Keeps trying while there is a player to wait for it, and answers whether there
 * still is.
 */
export async function loadGame() {
  while (authState.isPlayer) {
    try {
      await needCode(fetchGame);
      return authState.isPlayer;
    } catch (error) {
      logger.warn('The game did not load', error);
      await sleep(RETRY_MS);
    }
  }
  return false;
}
