/*
 * Checks the VIP table built from the raw rows, and how `addVipBonus` applies its privileges to a
 * base value.
 */
import { expect, test } from 'vitest';
import { PrivilegeType as P } from '@/proto-enums';
import { addVipBonus } from '../vip/vip-bonus';
import { VipLevelConfig } from './vip-level';

const levels = new VipLevelConfig();

// 4 and 5 lie on either side of the start of level 2, and 11,999 and 12,000 on either side of the
// last level.
test.each([
  [0, 0],
  [1, 1],
  [4, 1],
  [5, 2],
  [11_999, 18],
  [12_000, 19],
])('%d experience results in level %d', (exp, level) => expect(levels.getByExp(exp).level).toBe(level));

test('lists the privileges of a level in a fixed order, without those that add nothing', () => {
  expect(levels.cfg(0).privileges).toEqual([]);
  expect(levels.cfg(1).privileges.map(({ type, delta }) => [type, delta.value])).toEqual([
    [P.heroBagExt, 20],
    [P.idleDurationExt, 7_200_000],
    [P.bountyQuestExt, 1],
    [P.trialBuyTimes, 1],
    [P.gearBagExt, 10],
    [P.buyGoldBonus, 0.1],
    [P.buyHeroExpBonus, 0.1],
    [P.idleGoldBonus, 0.06],
    [P.idleExpBonus, 0.06],
    [P.idleHeroExpBonus, 0.06],
    [P.dawnBoxExt, 4],
    [P.travelRestoreExt, 1],
  ]);
  // No row follows level 19, so no experience is needed for a next level.
  expect(levels.cfg(19)).toMatchObject({ exp: 0, bonusCost: [{ diamond: -58_888 }] });
});

// Without a privilege, the base stays as it is, even with a fraction. Level 19 adds 800 hero
// places to 300, and its dawn box bonus is 4 + floor(19 / 2) = 13, so 6 becomes 19.
test.each([
  [0, P.heroBagExt, 100.5, 100.5],
  [4, P.buyGoldBonus, 45, 62],
  [5, P.buyGoldBonus, 100, 150],
  [19, P.heroBagExt, 300, 1100],
  // Level 25 isn't in the table, so the highest level is used.
  [25, P.dawnBoxExt, 6, 19],
])('at level %d, privilege %d changes %d to %d', (level, type, base, value) =>
  expect(addVipBonus(level, type, base)).toBe(value),
);
