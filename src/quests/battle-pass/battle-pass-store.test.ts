// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { CondValuesRequest, CondValuesResponse } from '@/alias/conditions';
import { provide, resolve } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, CondType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { battlePassStore as store } from './battle-pass-store';
import { BattlePassDataResponse, BattlePassPb } from './messages';
import { BattlePassConfig } from './tables/battle-pass-config';
import { BattlePassLevelConfig } from './tables/battle-pass-levels';
import { BattlePassQuestConfig } from './tables/battle-pass-quests';

/**
 * The condition value that tells whether the player has bought the pass. The tests set it to 1 for
 * a purchase.
 */
const PAID = `${CondType.paidId}/200402:`;
/**
 * The periods in which each test starts. A test replaces one of these numbers to begin a new day
 * or season.
 */
const PERIODS = { dailyResetAt: 10, weeklyResetAt: 5, seasonalResetAt: 1 };
/**
 * The fields of `pass` come last, so they override the default periods.
 */
const receive = (pass: Partial<BattlePassPb>) => store.update(BattlePassPb.create({ ...PERIODS, ...pass }));

beforeEach(async () => {
  // The response has no pass record, so the first one that the store gets is that of receive()
  // below.
  const request = vi.fn(async () => BattlePassDataResponse.create({}));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // All tests share one store, so its state from the previous test must go before it loads again.
  store.dispose();
  await store.initialize();
  // The purchase is known before the first pass record arrives. That first record must not count
  // as a new season, or the purchase would be lost.
  conditionStore.setValues([{ valueId: PAID, value: 1 }]);
  receive({ point: 15, claimed: [1], questClaimed: [10_001, 20_001] });
});

/**
 * The ids of the levels start at 1, while the index in `passes` starts at 0.
 */
const level = (id: number) => store.passes[id - 1]!;
const quest = (id: number) => store.quests.find(({ cfg }) => cfg.id === id)!.status;

test('levels and quests have the expected rewards and conditions', () => {
  const levels = resolve(BattlePassLevelConfig);
  const gain = (id: number) => [levels.cfg(id).gain[0]!.count, levels.cfg(id).extra[0]!.count];
  expect([levels.keys.length, levels.maxPoint, resolve(BattlePassQuestConfig).keys.length]).toEqual([
    150, 1500, 16,
  ]);
  // For each of these levels, the extra reward has twice the count of the normal one.
  expect([64, 68, 81, 150].map(gain)).toEqual([
    [10, 20],
    [20, 40],
    [1, 2],
    [1, 2],
  ]);
  expect(levels.cfg(33).extra).toMatchObject([{ gold: 2_000_000 }]);
  expect([10_001, 10_002, 30_006].map((id) => resolve(BattlePassQuestConfig).cfg(id).cond.valueId)).toEqual([
    undefined,
    '23:bp/daily',
    '32/123:bp/seasonal',
  ]);
  // The season ends with the last millisecond of a UTC day. With March 10 as day 1, May 8 is day
  // 60.
  expect(resolve(BattlePassConfig).seasonEnd(Date.parse('2025-03-10T15:00Z'))).toBe(
    Date.parse('2025-05-08T23:59:59.999Z'),
  );
});

test('keeps the purchase of the pass when the data loads for the first time', () => {
  // 15 points are enough for level 1 but not for level 2. The normal reward of level 1 is claimed,
  // which leaves its extra reward claimable.
  expect([level(1).status, level(1).extraStatus, level(2).status]).toEqual([
    ClaimStatus.claimed,
    ClaimStatus.claimable,
    ClaimStatus.active,
  ]);
  expect([store.isExtraUnlocked, store.sortedPasses[0]]).toEqual([true, level(1)]);
  expect(quest(10_001)).toBe(ClaimStatus.claimed);
});

test('keeps earlier claims that are missing in a response of the same season', () => {
  // The periods are unchanged, so the store adds claim 2 to claim 1 instead of replacing it. The
  // missing quest claims stay too.
  receive({ point: 20, claimed: [2] });
  expect([...store.claimed]).toEqual([1, 2]);
  expect(quest(10_001)).toBe(ClaimStatus.claimed);
});

test('resets daily quests on a new day', () => {
  // Only the daily period changes. The daily quest 10_001 loses its claim, while quest 20_001 and
  // the level claims remain.
  receive({ dailyResetAt: 11, questClaimed: [20_001] });
  expect([quest(10_001), quest(20_001), level(1).status]).toEqual([
    ClaimStatus.claimable,
    ClaimStatus.claimed,
    ClaimStatus.claimed,
  ]);
});

// The purchase counts for one season only, so the value that the setup has stored must no longer
// unlock the extra rewards.
test('clears the claims and the purchase in a new season', () => {
  receive({ seasonalResetAt: 2, claimed: [] });
  expect([store.claimed.size, store.questClaimed.size, store.isExtraUnlocked]).toEqual([0, 0, false]);
});

test('in a new season, loads a purchase on another device and the progress of daily quests', async () => {
  const dailyQuests = resolve(BattlePassQuestConfig).cfg(10_003).cond.valueId;
  const values = [
    { valueId: PAID, value: 1 },
    { valueId: dailyQuests, value: 12 },
  ];
  // Both stores use the same client, so the mock chooses the response by the type of the request.
  const request = async (sent: object) =>
    sent instanceof CondValuesRequest
      ? CondValuesResponse.create({ values })
      : BattlePassDataResponse.create({});
  provide(RsocketClient, { request } as unknown as RsocketClient);
  await conditionStore.initialize();
  // The new season discards the old purchase, so the expected state can only come from values that
  // are requested again.
  receive({ seasonalResetAt: 2 });
  // receive() returns before the values have arrived, so the check repeats until they are there.
  await vi.waitFor(() =>
    expect([store.isExtraUnlocked, quest(10_003)]).toEqual([true, ClaimStatus.claimable]),
  );
  // The setup disposes only the battle pass store, so the values loaded here would otherwise stay
  // in the shared condition store.
  conditionStore.dispose();
});
