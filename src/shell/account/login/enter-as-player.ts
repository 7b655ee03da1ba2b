import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import { authState } from '@/net/auth-state';
import { HostManager } from '@/net/host-manager';
import { TokenStore } from '@/net/token-store';

const RETRY_MS = 2000;

/** Replaces the current token, which lacks the new player's id. Returns false if no new token was received. */
async function requestPlayerToken() {
  const tokens = resolve(TokenStore);
  const newToken = tokens.current && (await tokens.refresh(tokens.current));
  if (!newToken) return false;
  authState.update(newToken);
  if (authState.nodeId) resolve(HostManager).setNodeId(authState.nodeId);
  return true;
}

/** Only logs the error: the user has already seen an error message, and the session has ended. */
const warnOfRefusal = (error: unknown) => logger.warn('The server refused a token for the new player', error);

/**
 * After creating a player, the user needs a new token to enter the game. Requests the token until the server sends or
 * refuses it.
 */
export async function enterAsPlayer() {
  while (resolve(TokenStore).current) {
    try {
      if (await requestPlayerToken()) return;
    } catch (error) {
      return warnOfRefusal(error);
    }
    await sleep(RETRY_MS);
  }
}

/** Enters the game if the server has created the player, but its response was lost. */
export const enterIfCreated = () => requestPlayerToken().catch(warnOfRefusal);
