/*
 * Checks the level table and the lookup by experience, mainly where the formula changes and at the
 * last level.
 */
import { expect, test } from 'vitest';
import { PlayerLevelConfig } from './player-level';

const levels = new PlayerLevelConfig();

test.each([
  [1, 800, 0, 10],
  [21, 5790, 35_000, 20],
  [101, 2_666_533, undefined, 100],
  [300, 1_731_924_090, 31_539_296_801, 290],
])('level %i has the expected experience, points and reward', (level, exp, totalExp, diamond) => {
  const row = levels.cfg(level);
  expect(row).toMatchObject({ level, exp, attrPoint: level * 5, gain: [{ diamond }] });
  if (totalExp !== undefined) expect(row.totalExp).toBe(totalExp);
});

// Levels 1 to 20 need 800 to 2700 experience each, 35,000 together, so level 21 starts at exactly
// 35,000.
test.each([
  [0, 1],
  [34_999, 20],
  [35_000, 21],
  [1e12, 300],
])('%i experience results in level %i', (exp, level) => expect(levels.getByExp(exp).level).toBe(level));
