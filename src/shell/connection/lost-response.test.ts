/*
 * Checks how long a failed request stays pending, how many reloads it causes and which dialog it
 * closes. Importing `./lost-response` registers the recovery under test; a fake request client
 * then fails each request on purpose. The initializer is a real one, so the tests drive it with
 * `synchronizeNow` or `dispose` and observe when the request settles.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { change, registerRequestClient, save } from '@/core/requests';
import { registerStore } from '@/core/store-tiers';
import { dialogManager } from '@/kit/dialog-manager';
import { ConnectionManager } from '@/net/connection-manager';
import { NetError } from '@/net/net-error';
import type { RecordClass } from '@/net/record';
import type { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from '../modules-initializer';
import './lost-response';

let initializer: ModulesInitializer;

/** Sends a request that the server refuses, or whose response is lost. */
const sendFailingRequest = (code: keyof typeof ErrorCode, hasResponse: boolean, send = change) => {
  // The fake client reports the failure first and returns null afterwards. `hasResponse` separates
  // an answer from the server from a response that never came.
  registerRequestClient(async (_request, _type, options) => {
    options!.onFailure!(new NetError(code), hasResponse);
    return null;
  });
  return send({}, { CLASS: 'Reply' } as RecordClass);
};
beforeEach(async () => {
  // A new initializer for each test keeps the reload counts of one test out of the next.
  initializer = provide(ModulesInitializer, new ModulesInitializer());
  provide(ConnectionManager, { connected: true } as ConnectionManager);
  await initializer.initialize();
});

// Each code arrives with a response and isn't `ERROR_NETWORK`, so it counts as a refusal. The
// number then depends only on `isCausedByOutdatedData`: 1 if it holds for the code, otherwise 0.
test.each([
  ['TREASURE_BOSS_EXISTS', 1],
  ['TOWER_TIMES_INSUFFICIENT', 1],
  ['GUILD_NAME_EXISTS', 0],
  ['PLAYER_GOLD_INSUFFICIENT', 1],
  ['ACCOUNT_REWARD_CLAIMED', 1],
  ['COMMUNITY_BUG_INVALID_STATUS', 1],
  ['COMMUNITY_POST_LOCKED', 0],
] as const)('a request that the server refuses with %s reloads the stores %i times', async (code, times) => {
  expect(await sendFailingRequest(code, true)).toBe(false);
  expect(initializer.reloadsStarted).toBe(times);
});

test.each([
  ['lost', 'all stores have reloaded', 'ALREADY_CLOSED', 1],
  ['late', 'all stores have reloaded twice', 'REQUEST_TIMEOUT', 2],
  ['lost', 'the session ends', 'ALREADY_CLOSED', 0],
] as const)('a request whose response is %s waits until %s', async (_, __, code, loads) => {
  // The last one opened, `asking`, is on top when the request starts, so the recovery must dismiss
  // that one and leave `under` and `later` alone.
  for (const key of ['under', 'asking']) dialogManager.open(() => null, key);
  const onSettled = vi.fn();
  const changed = sendFailingRequest(code, false).then(onSettled);
  dialogManager.open(() => null, 'later');
  for (let i = 0; i < loads; i++) {
    // A timer runs after the pending promise callbacks, so a request that settled too early would
    // be noticed here.
    await new Promise((done) => setTimeout(done));
    expect(onSettled).not.toHaveBeenCalled();
    await initializer.synchronizeNow();
  }
  // Without a reload, only the end of the session can release the waiting request; otherwise the
  // next line would wait forever.
  if (!loads) initializer.dispose();
  await changed;
  // A dismissed dialog can still be in the list, so its presence alone doesn't show that it is
  // open.
  const open = dialogManager.dialogs.filter(({ dismissed }) => !dismissed).map(({ groupKey }) => groupKey);
  expect(open).toEqual(['under', 'later']);
});

test('after an error without a code, a request waits until all stores have reloaded', async () => {
  // The server might have executed the request, so a second tap could pay twice.
  const onSettled = vi.fn();
  const changed = sendFailingRequest('ERROR_NETWORK', true).then(onSettled);
  // The connection is up, so the recovery starts the first reload itself, before
  // `sendFailingRequest` has even returned to the test.
  expect(initializer.reloadsStarted).toBe(1);
  expect(onSettled).not.toHaveBeenCalled();
  await changed;
  expect(initializer.lastCompleteReload).toBe(1);
});

test('if the first reload fails because the server is restarting, a request waits for the second one', async () => {
  // A minimal store whose `reloadFailed` flag makes the first reload count as failed.
  const store = {
    initialize: async () => {},
    initialized: true,
    dispose() {},
    forceSyncData: async () => {},
    reload() {},
    synced: true,
    reloadFailed: true,
  };
  registerStore('playerStore', store);
  const onSettled = vi.fn();
  const changed = sendFailingRequest('ERROR_NETWORK', true).then(onSettled);
  await new Promise((done) => setTimeout(done));
  // The reload has run to its end although the store reports a failure, so the number is 1 while
  // the request still waits.
  expect(initializer.lastCompleteReload).toBe(1);
  expect(onSettled).not.toHaveBeenCalled();
  store.reloadFailed = false;
  await initializer.synchronizeNow();
  await changed;
});

test('if saving a setting times out, its dialog stays open and waits until the stores have reloaded once', async () => {
  // Removes the dialogs that earlier tests left open, so that `asking` is the only one that can be
  // on top.
  dialogManager.dismissAll();
  dialogManager.open(() => null, 'asking');
  const onSettled = vi.fn();
  // `save` takes the repeatable path: the recovery remembers no dialog to dismiss, and even a
  // timeout needs only one successful reload.
  void sendFailingRequest('REQUEST_TIMEOUT', false, save).then(onSettled);
  for (let loads = 0; loads < 2; loads++) {
    await new Promise((done) => setTimeout(done));
    // The expected number of calls equals the finished reloads: 0 before the first one, 1 after
    // it.
    expect(onSettled).toHaveBeenCalledTimes(loads);
    await initializer.synchronizeNow();
  }
  expect(dialogManager.top?.groupKey).toBe('asking');
});
