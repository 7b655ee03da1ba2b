import { preloadMessageModules } from '@/alias/preload';
import { logger } from '@/core/logger';
import { Replay } from '@/core/replay';
import { sleep } from '@/core/timing';
import { gameTextsReady } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { loadRequiredCode } from '@/platform/lazy-code';

const RETRY_MS = 3000;
const game = new Replay<unknown>();

/** Loads the code and texts that all game pages need. */
export const loadGameCode = () =>
  game.resolve(() => Promise.all([preloadMessageModules(), import('@/features'), gameTextsReady()]));

/** Like `loadGameCode`, but retries until it succeeds. Returns false if the user signs out. */
export async function loadGameWithRetries() {
  while (authState.isPlayer) {
    try {
      await loadRequiredCode(loadGameCode);
      return authState.isPlayer;
    } catch (error) {
      logger.warn('The game did not load', error);
      await sleep(RETRY_MS);
    }
  }
  return false;
}
