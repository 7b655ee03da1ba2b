// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, CondType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { achievementStore } from './achievement-store';
import { AchievementDataResponse, AchievementPb } from './messages';
import { AchievementConfig } from './tables/achievement-config';

// All columns after the target are collected in `gain`, so a row can list one or two rewards. Row
// 109_005 covers a chain without stages: the target is 11 + 5 - 1 = 15, with 1000 * 5 items and
// 100 * 5 diamonds.
test.each([
  [101_033, 210, { diamond: 500 }],
  [102_401, 30, { cfgId: 10_018, count: 150 }, { gold: 100_000 }],
  [102_418, 800, { cfgId: 10_018, count: 150 }, { gold: 400_000 }],
  [106_003, 1400, { cfgId: 10_019, count: 300 }, { gold: 600_000 }],
  [109_005, 15, { cfgId: 10_003, count: 5000 }, { diamond: 500 }],
  [114_014, 3000, { cfgId: 10_018, count: 100 }, { gold: 100_000 }],
  [115_001, 1, { cfgId: 1055, count: 1 }, { cfgId: 4055, count: 1 }],
])('achievement %i has the target %i and the expected reward', (id, target, ...gain) => {
  expect(resolve(AchievementConfig).cfg(id)).toMatchObject({ cond: { target }, gain });
});

test('shows the next step of a chain, or the last one if all steps have been claimed', async () => {
  // Two steps of one chain, the last step of another chain, and an id that the table doesn't
  // contain and the store must skip.
  const achievement = AchievementPb.create({ count: 40, claimed: [102_401, 102_402, 101_033, 999_901] });
  const request = vi.fn(async () => AchievementDataResponse.create({ achievement }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // Exactly the target of the third step, as the targets of this chain start with 30, 50 and 80.
  conditionStore.setValues([{ valueId: `${CondType.heroTotal}/4:`, value: 80 }]);
  await achievementStore.initialize();
  achievementStore.update(achievement);

  const chain = (id: number) => achievementStore.records.find(({ chainId }) => chainId === id)!;
  // All 23 chains exist, although the record names only two of them.
  expect([achievementStore.records.length, achievementStore.count]).toEqual([23, 40]);
  expect([chain(102_400).cfg.id, chain(102_400).status]).toEqual([102_403, ClaimStatus.claimable]);
  // Step 101_033 has no successor, so the chain stays on it and reports it as claimed.
  expect([chain(101_000).cfg.id, chain(101_000).status]).toEqual([101_033, ClaimStatus.claimed]);
  expect(achievementStore.sorted[0]!.chainId).toBe(102_400);
});
