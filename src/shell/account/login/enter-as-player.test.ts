/*
 * Tests that enterAsPlayer repeats the token request after a network error and gives up when the
 * server refuses. A fake TokenStore hands out prepared results in order, and enter returns the
 * number of requests and whether the user is now a player.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { logger } from '@/core/logger';
import { authState } from '@/net/auth-state';
import { HostManager } from '@/net/host-manager';
import { NetError } from '@/net/net-error';
import { TokenStore } from '@/net/token-store';
import { enterAsPlayer } from './enter-as-player';

const claims = btoa(JSON.stringify({ uid: 1, pid: 2, nid: 1, rls: ['player'] }));
const fresh = { accessToken: `head.${claims}.sign` };

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  provide(HostManager, { setNodeId() {} } as unknown as HostManager);
});
afterEach(() => {
  vi.useRealTimers();
  authState.dispose();
});

/** `tokenResults`: what each token request returns. Null means a network error, `NetError` an error from the server. */
async function enter(...tokenResults: (object | null | NetError)[]) {
  let requests = 0;
  const refresh = async () => {
    const result = tokenResults[requests++];
    if (result instanceof NetError) throw result;
    return result;
  };
  provide(TokenStore, { current: {}, refresh } as unknown as TokenStore);
  const done = enterAsPlayer();
  // Runs through the pauses between requests. Awaiting done first would hang, because the fake
  // clock doesn't advance by itself.
  await vi.runAllTimersAsync();
  await done;
  return [requests, authState.isPlayer];
}

it('requests the token of a new player until the server sends or refuses it', async () => {
  expect(await enter(null, null, fresh)).toEqual([3, true]);
  // The first run left a player in authState, which would spoil the false expected next.
  authState.dispose();
  // The error ends the loop at the second request, so the third result is never used.
  expect(await enter(null, new NetError('BAD_REFRESH_TOKEN', 401), fresh)).toEqual([2, false]);
});
