/*
 * Checks when the player cache sends requests and what it returns in the meantime. Fake timers
 * drive the batch delay, the retry time and the expiry, and a fake network client records the ids
 * of each request in `requests`. The cache is a single shared object that keeps its entries
 * between tests, so the tests avoid each other's ids and let waiting batches finish.
 */
import { autorun } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerListRequest, PlayerPb, PlayerViewPb, PlayerViewResponse } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { playerCache } from './player-cache';
import { isRealId } from './player-id';
import { PublicProfile } from './view/public-profile';

let requests: string[][];
/**
 * Set to false, it makes the fake client answer null, which the cache treats as a failed request.
 */
let online: boolean;
const MINUTE = 60_000;
/** Each test uses new ids, because all tests share the cache. */
let first = 20_000;
/**
 * Ids run upwards from 20001. The fake server leaves out players whose id ends in 7, so a test
 * that expects a name needs an id with another ending.
 */
const newIds = (count: number) => Array.from({ length: count }, () => String(++first));

beforeEach(() => {
  vi.useFakeTimers();
  requests = [];
  online = true;
  // The ids are recorded before the online check, so failed requests count too.
  provide(RsocketClient, {
    async request({ ids }: PlayerListRequest) {
      requests.push(ids!);
      if (!online) return null;
      return {
        players: ids!.filter((id) => !id.endsWith('7')).map((id) => ({ id, name: `P${id}`, level: 3 })),
      };
    },
  } as unknown as RsocketClient);
});
afterEach(async () => {
  // Fires a batch that is still waiting while the fake timers are active. Otherwise its ids would
  // stay pending in the shared cache, and later calls for them wouldn't start a request.
  await vi.runOnlyPendingTimersAsync();
  vi.useRealTimers();
});

test.each([
  ['', false],
  ['0', false],
  ['1234', false],
  ['10000', false],
  ['10001', true],
  ['12345', true],
])('the id "%s" belongs to a player: %s', async (id, real) => {
  expect(isRealId(id)).toBe(real);
  if (!id) return expect(() => playerCache.getPlayer(id)).toThrow('Invalid player id: []');
  const view = playerCache.getPlayer(id);
  expect(view).toMatchObject({ initialized: false, name: '', avatarId: id === '0' ? null : 110_101 });
  await vi.advanceTimersByTimeAsync(200);
  // An id that isn't real waits for the same 200 ms batch, but the cache then settles it without
  // asking the server. It ends up initialized after zero requests.
  expect([view.initialized, requests.length]).toEqual([true, real ? 1 : 0]);
});

// A new id restarts the 200 ms delay, so steps of 199 ms hold back the request through all fifty
// ids. The second call with the same id finds it pending and changes nothing. The last millisecond
// releases the batch, which is split into 30 and 20.
test('combines the ids of several calls, up to thirty for each request', async () => {
  const ids = newIds(50);
  for (const id of ids) {
    playerCache.getPlayer(id);
    playerCache.getPlayer(id);
    await vi.advanceTimersByTimeAsync(199);
  }
  await vi.advanceTimersByTimeAsync(1);
  expect(requests).toEqual([ids.slice(0, 30), ids.slice(30)]);
});

test("caches a player for half an hour after loading, and later calls don't extend this time", async () => {
  const [id] = newIds(1) as [string];
  const view = playerCache.getPlayer(id);
  await vi.advanceTimersByTimeAsync(200);
  expect(view).toMatchObject({ name: `P${id}`, level: 3, initialized: true });
  await vi.advanceTimersByTimeAsync(29 * MINUTE);
  // This call at 29 minutes is the one that must not extend the life. At 31 minutes the entry is
  // gone and a new blank record comes back.
  expect(playerCache.getPlayer(id)).toBe(view);
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  expect(playerCache.getPlayer(id)).toMatchObject({ name: '', initialized: false });
});

test('loads players again a minute after a failure, but not unknown players', async () => {
  // Ends in 7, so the server answers without this player. That is a settled result and not a
  // failure.
  const lost = '20567';
  const [id] = newIds(1) as [string];
  online = false;
  const views = playerCache.getPlayers([id]);
  // Simulates a screen that stays open.
  const leave = autorun(() => playerCache.getPlayers([id]));
  await vi.advanceTimersByTimeAsync(200);
  online = true;
  expect(views[0]).toMatchObject({ name: '', initialized: true });
  // The failed id has to wait for its retry time, so this call queues only `lost`.
  playerCache.getPlayers([id, lost]);
  await vi.advanceTimersByTimeAsync(MINUTE);
  // A full minute has now passed since the failure, so the first id is due again, while `lost`
  // stays settled.
  playerCache.getPlayers([id, lost]);
  await vi.advanceTimersByTimeAsync(200);
  expect(requests).toEqual([[id], [lost], [id]]);
  expect(views[0]!.name).toBe(`P${id}`);
  // Stops the autorun, which would otherwise keep reacting to the shared cache during later tests.
  leave();
});

test('loads players again after a lost connection, even if a screen has shown them for an hour', async () => {
  const [id] = newIds(1) as [string];
  online = false;
  const view = playerCache.getPlayer(id);
  // An hour is twice the life of an entry. Nothing calls `getPlayer` again after this, so the
  // second request can only come from the connection event, and it must fill the view that was
  // handed out before.
  await vi.advanceTimersByTimeAsync(60 * MINUTE);
  online = true;
  await eventBus.emit('connection', ConnectionStatus.connected);
  await vi.advanceTimersByTimeAsync(200);
  expect([requests, view.name]).toEqual([[[id], [id]], `P${id}`]);
});

test('shows the same data of a player in lists and on the player page', async () => {
  const [id] = newIds(1) as [string];
  const listed = playerCache.getPlayer(id);
  await vi.advanceTimersByTimeAsync(200);
  const player = PlayerViewPb.create({ id, name: 'New name', level: 4 });
  // Creating the profile has to write into the record that `listed` already points to; a separate
  // record would leave the old name in the list.
  const profile = new PublicProfile(PlayerViewResponse.create({ player }));
  expect([listed, profile.player]).toMatchObject(Array(2).fill({ name: 'New name', level: 4 }));
});

test('returns the store of the signed-in player without a request', async () => {
  playerStore.update(PlayerPb.create({ id: '30000', name: 'Ann' }));
  expect(playerCache.getPlayer('30000')).toBe(playerStore);
  await vi.advanceTimersByTimeAsync(200);
  expect(requests).toEqual([]);
  // The store is shared as well, so the signed-in player is disposed before the next test.
  playerStore.dispose();
});

test('does not load the players of a crowded map tile again', async () => {
  const ids = newIds(1000);
  playerCache.getPlayers(ids);
  await vi.advanceTimersByTimeAsync(200);
  // Forgets the first load, so that only repeated requests count. The cache must hold all 1000
  // entries: a dropped one would come back blank and be requested again. A hundred of these ids
  // end in 7, so unknown players are covered too.
  requests = [];
  playerCache.getPlayers(ids);
  await vi.advanceTimersByTimeAsync(200);
  expect(requests).toEqual([]);
});
