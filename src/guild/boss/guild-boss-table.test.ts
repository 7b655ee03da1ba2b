/*
 * Checks the rewards, the claim price and the rank lookup that `GuildBossConfig` calculates for a
 * boss level.
 */
import { expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { GuildBossConfig } from './guild-boss-table';

const table = resolve(GuildBossConfig);

// The last of the 9 rewards is 8 steps of 1/20 below the first: at level 10, 3900 - 8 * 195 = 2340
// coins, and 2340 / 50 rounds down to 46 diamonds. Coins stop growing at level 51, gold at level
// 70.
test.each([
  // Level; gold and coins for the first rank; gold and coins for the last rank; `claimCost` in diamonds.
  [1, 55_000, 3000, 33_000, 1800, 36],
  [10, 100_000, 3900, 60_000, 2340, 46],
  [51, 305_000, 8000, 183_000, 4800, 96],
  [70, 400_000, 8000, 240_000, 4800, 96],
  [200, 400_000, 8000, 240_000, 4800, 96],
])('boss %i has the expected rewards and price', (level, gold, coins, lastGold, lastCoins, diamonds) => {
  const { rankGain, claimGain, claimCost } = table.cfg(level);
  expect(rankGain).toHaveLength(9);
  expect(rankGain[0]!.gain).toMatchObject([{ gold }, { count: coins }]);
  expect(claimGain).toMatchObject([{ gold: lastGold }, { count: lastCoins }]);
  expect(claimCost).toMatchObject([{ diamond: -diamonds }]);
});

// A rank between two steps gets the reward of the smaller number. 0 and null match no step and
// fall back to the last one.
test.each([
  [1, 1],
  [5, 4],
  [10, 8],
  [19, 15],
  [57, 20],
  [0, 20],
  [null, 20],
])('rank %s gets the reward of rank %i', (rank, step) => {
  expect(table.getRankGainCfg(1, rank).rank).toBe(step);
});

it('lists the bosses that a guild has reached, highest level first', () => {
  expect([3, 0].map((level) => table.bossesUpTo(level).map(({ id }) => id))).toEqual([[3, 2, 1], []]);
});
