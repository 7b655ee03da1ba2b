// @vitest-environment jsdom
import '@/player/register';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { HOUR_MS, MINUTE_MS } from '@/core/time-units';
import { NetError } from '@/net/net-error';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { TreasureBossPb } from './messages';
import { TreasureService } from './treasure-service';
import { treasureStore } from './treasure-store';

/**
 * Fixed start of the fake clock. The regeneration and hunt expectations below are offsets from it.
 */
const NOW = Date.UTC(2026, 4, 5, 12);
/**
 * The stub reads `response` and `refusal` at each request, so a test can change the answer between
 * two calls.
 */
let response: object = {};
let refusal: NetError | null = null;
const client = {
  async request(_request: object, _type: unknown, options?: RequestOptions) {
    // A refusal is reported through the callback and as a null result; the stub never throws.
    if (refusal) options?.onFailure?.(refusal, true);
    return refusal ? null : response;
  },
};

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  // The error test leaves a refusal behind, which would make the next test's request fail.
  refusal = null;
  provide(RsocketClient, client as unknown as RsocketClient);
  // `bossExist` compares this id with each boss's `playerId`, so bosses of player '7' count as the
  // player's own.
  Object.assign(playerStore, { level: 22, id: '7' });
});
afterEach(() => {
  // All tests share one store, so attempts and bosses must not leak into the next test.
  treasureStore.dispose();
  vi.useRealTimers();
});

// The rows fit an interval of one hour and a maximum of 10. After 150 minutes, two attempts are
// added (7 + 2 = 9) and 30 minutes of progress remain, so the next is due in 30 minutes. After
// three hours, 9 + 3 is capped at 10 and the countdown ends.
it.each([
  [7, 150 * MINUTE_MS, 9, NOW + 30 * MINUTE_MS],
  [9, 3 * HOUR_MS, 10, null],
])('starts with %i attempts, and after %i ms there are %i', (times, since, now, next) => {
  treasureStore.updateTreasure({ times, regenAt: NOW - since });
  expect([treasureStore.times, treasureStore.nextRegenAt]).toEqual([now, next]);
  vi.advanceTimersByTime(HOUR_MS);
  expect(treasureStore.times).toBe(10);
});

test('allows a new boss after other players have defeated the old one', async () => {
  const own = { id: '1', playerId: '7', cfgId: 1, totalHealth: 9, health2: 4 };
  response = { treasure: { times: 3 }, bosses: [own, { ...own, id: '2', playerId: '8' }] };
  await treasureStore.initialize();
  expect(treasureStore.bossExist).toBe(true);
  response = { treasure: { times: 3 }, bosses: [{ ...own, id: '2', playerId: '8' }] };
  await treasureStore.forceSyncData();
  expect([treasureStore.bossExist, treasureStore.bosses.length]).toEqual([false, 1]);
  // Simulates a fight whose response is applied after the store has removed the boss.
  treasureStore.updateBoss(TreasureBossPb.create({ ...own, health2: 0 }));
  // The late record has no health left, so it isn't inserted again although its id is no longer in
  // the list.
  expect(treasureStore.bossExist).toBe(false);
});

it.each([
  ['TREASURE_BOSS_NOT_FOUND', 0],
  ['TREASURE_TIMES_INSUFFICIENT', 1],
] as const)('after the error %s, the list contains %i bosses', async (code, left) => {
  response = { bosses: [{ id: '1', playerId: '8', cfgId: 1, totalHealth: 9, health2: 4 }] };
  await treasureStore.initialize();
  // Set only after `initialize`, because the stub would otherwise refuse the initial load too.
  refusal = new NetError(code);
  expect(await TreasureService.attackBoss('1')).toBe(false);
  expect(treasureStore.bosses).toHaveLength(left);
});

test('allows the next hunt immediately, even if the clock of the device is behind', async () => {
  response = { treasure: { times: 3, huntAt: NOW + MINUTE_MS } };
  await TreasureService.hunt();
  // `updateTreasure` caps `huntAt` at the current time, so the extra minute is dropped. The
  // equality also needs a `huntInterval` of 0.
  expect(treasureStore.nextHuntAt).toBe(NOW);
});
