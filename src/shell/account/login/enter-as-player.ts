import { authState } from '@/net/auth-state';
import { HostManager } from '@/net/host-manager';
import { TokenStore } from '@/net/token-store';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';

const RETRY_MS = 2000;

/**
 * The token of a user does not yet know the player just created. Asks for a new one until the server gives or
 * refuses it: without it the player exists, but can't be played.
 */
export async function enterAsPlayer() {
  const tokens = resolve(TokenStore);
  while (tokens.token) {
    try {
      const fresh = await tokens.refresh(tokens.token);
      if (fresh) {
        authState.update(fresh);
        if (authState.nodeId) resolve(HostManager).setNodeId(authState.nodeId);
        return;
      }
    } catch (error) {
      // The refusal was reported as an error, and a listener has ended the session.
      return logger.warn('The new player was refused', error);
    }
    await sleep(RETRY_MS);
  }
}
