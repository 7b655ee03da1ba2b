import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import type { Hero } from '@/hero/hero';
import { RsocketClient } from '@/net/rsocket-client';
import { FactionType } from '@/proto-enums';
import { autoSelect } from './bounty-heroes';
import { BountyQuest, speedupPrice } from './bounty-quest';
import { BountyService } from './bounty-service';
import { BountyStore, bountyStore } from './bounty-store';
import { BountyQuestConfig } from './tables/bounty-quests';

const { undead, arcane, demon, nature, light } = FactionType;

beforeEach(() => {
  vi.useFakeTimers();
  ServerClock.initialize(0, 0);
});
afterEach(() => {
  ServerClock.dispose();
  vi.useRealTimers();
});

const hero = (faction: FactionType, star: number) =>
  ({ id: `${star}★ ${FactionType[faction]}`, cfg: { id: faction * 10 + star, faction, star } }) as Hero;

test.each([
  [
    'one hero can stand for faction and stars',
    [undead],
    2,
    [hero(undead, 1), hero(undead, 3)],
    ['3★ undead'],
  ],
  ['another brings the stars', [undead], 2, [hero(undead, 1), hero(arcane, 2)], ['1★ undead', '2★ arcane']],
  ['a faction is missing', [demon, nature], 1, [hero(demon, 3)], undefined],
  ['the stars are missing', [demon], 3, [hero(demon, 2)], undefined],
  [
    'a wanted faction goes first',
    [light, undead],
    3,
    [hero(light, 1), hero(undead, 2), hero(arcane, 3), hero(undead, 3)],
    ['1★ light', '3★ undead'],
  ],
])('heroes chosen for the player: %s', (_, factions, starLimit, heroes, expected) => {
  const quest = { cfg: { starLimit }, factions } as unknown as BountyQuest;
  expect(autoSelect(heroes, quest)?.map(({ id }) => id)).toEqual(expected);
});

test('heroes who are away are not chosen', () => {
  const [{ id: cfgId } = { id: 0 }] = resolve(BountyQuestConfig).cfgs;
  const quest = { cfg: { starLimit: 1 }, factions: [undead] } as unknown as BountyQuest;
  bountyStore.addOrUpdate([{ id: 'a', cfgId, heroes: ['2★ undead'], startAt: Date.now() }]);
  expect(autoSelect([hero(undead, 2)], quest)).toBeNull();
  bountyStore.remove('a');
  expect(autoSelect([hero(undead, 2)], quest)).toHaveLength(1);
});

test('new offers leave alone what heroes are busy with, and what is done comes first', () => {
  const store = new BountyStore();
  const [cfg] = resolve(BountyQuestConfig).cfgs;
  const record = (id: string, startAt = 0) => ({ id, cfgId: cfg!.id, startAt });
  const ids = () => store.sorted.map(({ id }) => id);
  store.addOrUpdate([record('offered'), record('begun', Date.now())]);
  store.updateRefresh(1, [record('new'), { id: 'of a later version', cfgId: -1 }]);
  expect(ids().toSorted()).toEqual(['begun', 'new']);
  vi.advanceTimersByTime(cfg!.duration + HOUR_MS);
  expect(ids()).toEqual(['begun', 'new']);
});

test('a quest that has ended elsewhere leaves the board, and its heroes are free', async () => {
  const store = new BountyStore();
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
  request.mockResolvedValueOnce({ refreshTimes: 1, quests: [{ id: 'b', cfgId }] });
  await store.forceSyncData();
  expect([store.quests.map(({ id }) => id), store.heroIds.size, store.refreshTimes]).toEqual([['b'], 0, 1]);
});

test.each([
  [0, 1000, 2000],
  [0, 3000, 0],
  [5000, 1000, 4000],
])('clock %i ms early: a quest is over for the server %i + %i ms after its end', async (early, ago, wait) => {
  const now = Date.now();
  ServerClock.calibrate(now - early);
  const asked: number[] = [];
  const request = async () => void asked.push(Date.now() - now);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  void BountyService.claimFinished({ id: 'a', endAt: now - ago });
  await vi.advanceTimersByTimeAsync(5000);
  expect(asked).toEqual([wait]);
});

test('the last seconds cost as much as a whole step', () => {
  expect(speedupPrice(1)).toEqual(speedupPrice(1000));
  expect(speedupPrice(24 * HOUR_MS)).not.toEqual(speedupPrice(1000));
});
