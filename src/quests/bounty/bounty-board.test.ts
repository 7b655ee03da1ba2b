/*
 * Tests the bounty board: automatic hero selection, merging quests into the store, the timing of
 * claims and the price of finishing early. Time is simulated, so quests end only when a test
 * advances the timers. Some tests replace `RsocketClient` in the container to supply responses or
 * record requests. Most store tests create their own `BountyStore`, while the one for busy heroes
 * uses the shared store and removes its quest again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import type { Hero } from '@/hero/hero';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, FactionType } from '@/proto-enums';
import { autoSelect } from './bounty-heroes';
import { BountyQuest, speedupPrice } from './bounty-quest';
import { BountyService } from './bounty-service';
import { BountyStore, bountyStore } from './bounty-store';
import { BountyQuestConfig } from './tables/bounty-quests';

const { undead, arcane, demon, nature, light } = FactionType;

// The fake timers come first, so the server clock starts on simulated time. The cleanup runs in
// reverse order.
beforeEach(() => {
  vi.useFakeTimers();
  ServerClock.initialize(0, 0);
});
afterEach(() => {
  ServerClock.dispose();
  vi.useRealTimers();
});

/**
 * Contains only the fields these tests need. The readable id makes a failed comparison easy to
 * understand.
 */
const hero = (faction: FactionType, star: number) =>
  ({ id: `${star}★ ${FactionType[faction]}`, cfg: { id: faction * 10 + star, faction, star } }) as Hero;

// The expected value is undefined if no selection is possible, because `?.` turns the null from
// `autoSelect` into undefined. In the last case the 3★ undead is preferred to the 2★ one, since it
// meets both the faction and the star requirement.
test.each([
  ['one hero can meet both requirements', [undead], 2, [hero(undead, 1), hero(undead, 3)], ['3★ undead']],
  [
    'a second hero has the required stars',
    [undead],
    2,
    [hero(undead, 1), hero(arcane, 2)],
    ['1★ undead', '2★ arcane'],
  ],
  ['no hero has the required faction', [demon, nature], 1, [hero(demon, 3)], undefined],
  ['no hero has enough stars', [demon], 3, [hero(demon, 2)], undefined],
  [
    'prefers heroes of the required factions',
    [light, undead],
    3,
    [hero(light, 1), hero(undead, 2), hero(arcane, 3), hero(undead, 3)],
    ['1★ light', '3★ undead'],
  ],
])('selects heroes automatically: %s', (_, factions, starLimit, heroes, expected) => {
  const quest = { cfg: { starLimit }, factions } as unknown as BountyQuest;
  expect(autoSelect(heroes, quest)?.map(({ id }) => id)).toEqual(expected);
});

test('does not select heroes that are busy with a quest', () => {
  const [{ id: cfgId } = { id: 0 }] = resolve(BountyQuestConfig).cfgs;
  const quest = { cfg: { starLimit: 1 }, factions: [undead] } as unknown as BountyQuest;
  // The hero id must equal the one that `hero(undead, 2)` creates, otherwise the hero wouldn't
  // count as busy.
  bountyStore.addOrUpdate([{ id: 'a', cfgId, heroes: ['2★ undead'], startAt: Date.now() }]);
  expect(autoSelect([hero(undead, 2)], quest)).toBeNull();
  bountyStore.remove('a');
  expect(autoSelect([hero(undead, 2)], quest)).toHaveLength(1);
});

test('a refresh keeps the quests that have been started, and finished quests are sorted first', () => {
  const store = new BountyStore();
  const [cfg] = resolve(BountyQuestConfig).cfgs;
  const record = (id: string, startAt = 0) => ({ id, cfgId: cfg!.id, startAt });
  const ids = () => store.sorted.map(({ id }) => id);
  store.addOrUpdate([record('offered'), record('started', Date.now())]);
  // The refresh drops `offered`, which has not been started, and skips `unknown`, whose config
  // doesn't exist.
  store.updateRefresh(1, [record('new'), { id: 'unknown', cfgId: -1 }]);
  // Sorted by id, because this check is only about which quests remain.
  expect(ids().toSorted()).toEqual(['new', 'started']);
  vi.advanceTimersByTime(cfg!.duration + HOUR_MS);
  expect(ids()).toEqual(['started', 'new']);
});

test('removes a quest that has been finished on another device, and its heroes are available again', async () => {
  const store = new BountyStore();
  // Lets the store load data without the feature being unlocked.
  store.options.enabled = () => true;
  const [{ id: cfgId } = { id: 0 }] = resolve(BountyQuestConfig).cfgs;
  const request = vi.fn();
  provide(RsocketClient, { request } as unknown as RsocketClient);
  request.mockResolvedValueOnce({
    quests: [
      { id: 'a', cfgId, heroes: ['1'], startAt: 1 },
      { id: 'b', cfgId },
    ],
  });
  await store.syncData();
  // Quest `a` is missing from the second response, so it must disappear and release hero `1`.
  request.mockResolvedValueOnce({ refreshTimes: 1, quests: [{ id: 'b', cfgId }] });
  await store.forceSyncData();
  expect([store.quests.map(({ id }) => id), store.heroIds.size, store.refreshTimes]).toEqual([['b'], 0, 1]);
});

// The rows fit one rule: the request is sent when the larger of 3000 ms and the clock's possible
// lead has passed since the end. For the last row that is 5000 - 1000 = 4000 ms.
test.each([
  [0, 1000, 2000],
  [0, 3000, 0],
  [5000, 1000, 4000],
])(
  'with a clock that can be %i ms ahead, a quest that ended %i ms ago is claimed after %i ms',
  async (early, ago, wait) => {
    const now = Date.now();
    ServerClock.calibrate(now - early);
    const requestTimes: number[] = [];
    const request = async () => void requestTimes.push(Date.now() - now);
    provide(RsocketClient, { request } as unknown as RsocketClient);
    // Not awaited, because the call can only finish once the timers below advance.
    void BountyService.claimFinished({ id: 'a', endAt: now - ago });
    await vi.advanceTimersByTimeAsync(5000);
    // Comparing the whole list also proves that exactly one request was sent.
    expect(requestTimes).toEqual([wait]);
  },
);

test('a quest that has not ended on the server is not free, even if the clock is an hour ahead', () => {
  const [cfg] = resolve(BountyQuestConfig).cfgs;
  const serverTime = Date.now() - HOUR_MS;
  ServerClock.calibrate(serverTime, Date.now());
  // Ends one second after the current server time, although the device clock is already an hour
  // past that. Advancing by two seconds then passes the end on the server clock too.
  const quest = new BountyQuest(cfg!, { id: 'a', startAt: serverTime - cfg!.duration + 1000 });
  expect(quest.status).toBe(ClaimStatus.active);
  vi.advanceTimersByTime(2000);
  expect(quest.status).toBe(ClaimStatus.claimable);
});

test('finishing a quest early has a minimum price, and costs more if a lot of time remains', () => {
  // The argument is the remaining time in milliseconds. 1 ms and 1 second cost the same because
  // both fall under the minimum price.
  expect(speedupPrice(1)).toEqual(speedupPrice(1000));
  expect(speedupPrice(24 * HOUR_MS)).not.toEqual(speedupPrice(1000));
});
