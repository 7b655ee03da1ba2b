import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import { authState } from '@/net/auth-state';
import { HostManager } from '@/net/host-manager';
import { TokenStore } from '@/net/token-store';

const RETRY_MS = 2000;

/** Brings a token that knows the user's player; false when none came. */
async function renewToken() {
  const tokens = resolve(TokenStore);
  const fresh = tokens.token && (await tokens.refresh(tokens.token));
  if (!fresh) return false;
  authState.update(fresh);
  if (authState.nodeId) resolve(HostManager).setNodeId(authState.nodeId);
  return true;
}

/** The refusal was reported as an error, and a listener has ended the session. */
const warnOfRefusal = (error: unknown) => logger.warn('The new player was refused', error);

/**
 * The token of a user does not yet know the player just created. Asks for a new one until the server gives or
 * refuses it: without it the player exists, but can't be played.
 */
export async function enterAsPlayer() {
  while (resolve(TokenStore).token) {
    try {
      if (await renewToken()) return;
    } catch (error) {
      return warnOfRefusal(error);
    }
    await sleep(RETRY_MS);
  }
}

/** The answer to an earlier attempt may have been lost: then there is a player, and no second one can be made. */
export const enterIfCreated = () => renewToken().catch(warnOfRefusal);
