/*
 * Checks the data that the command functions produce: normalized chances, weighted groups,
 * reverted commands and the weights of heroes. Expected values are often built with the same
 * functions, so a test shows how they combine rather than every field.
 */
import { expect, test } from 'vitest';
import { CmdType, FactionType } from '@/proto-enums';
import * as c from './index';

const { changePlayer, weight } = CmdType;

// 1 is the border: it means certain, while anything larger is divided by 10,000, so 2 becomes
// 0.0002.
test.each<[number, number]>([
  [2500, 0.25],
  [2, 0.0002],
  [1, 1],
  [0.6, 0.6],
])('treats the chance %d as %d', (given, prob) => expect(c.cmdProb(given, []).prob).toBe(prob));

test('drops a quest item always or with the given chance', () => {
  expect(c.cmdQuestItemDrop(1, 2, 4).cmds).toEqual([c.cmdAddItem(2, 1)]);
  expect(c.cmdQuestItemDrop(1, 2, 4, 0.6).cmds).toEqual([c.cmdProb(0.6, [c.cmdAddItem(2, 1)])]);
});

// A single command and an array are both accepted as a gain, and each ends up as an array in
// `cmds`.
test('creates groups with weights', () => {
  expect(c.cmdWeightGroup([5, c.cmdGold(100)], [1, [c.cmdGold(50), c.cmdDiamond(5)]]).cmds).toEqual([
    { type: weight, weight: 5, cmds: [{ type: changePlayer, gold: 100 }] },
    { type: weight, weight: 1, cmds: [c.cmdGold(50), c.cmdDiamond(5)] },
  ]);
  expect(c.cmdChanceGroup(c.cmdAddItemChance(10_005, 12, 3), c.emptyChance(8)).cmds).toEqual([
    { type: weight, weight: 3, cmds: [c.cmdAddItem(10_005, 12)] },
    { type: weight, weight: 8, cmds: [] },
  ]);
  // Without a chance, the result is the plain command, not an entry.
  expect(c.cmdAddGearChance(1051)).toEqual(c.cmdAddGear(1051));
});

// A command with several amounts becomes one command per amount, with the sign turned round and
// amounts of 0 left out. `toEqual` also checks the order, which isn't that of the fields in the
// input.
test.each<[c.Cmd[], c.Cmd[]]>([
  [
    [{ type: changePlayer, gold: -160_000, diamond: 0 }, c.cmdDelItem(10_006, 2600)],
    [c.cmdGold(160_000), c.cmdAddItem(10_006, 2600)],
  ],
  [[{ type: CmdType.delGear, cfgId: 1 }], [c.cmdAddGear(1)]],
  [
    [{ type: changePlayer, vipLevel: 1, summonShard: 2, level: 3, heroExp: 4 }],
    [c.cmdHeroExp(-4), c.cmdLevel(-3), c.cmdSummonShard(-2), c.cmdVipLevel(-1)],
  ],
])('reverts %j with %j', (cmds, expected) => expect(c.revertCmds(cmds)).toEqual(expected));

// The 5 in the message is the numeric value of `CmdType.addHero`.
test('throws if it should revert the gain of a hero', () =>
  expect(() => c.revertCmd(c.cmdAddHero(1))).toThrow('Unhandled revert type 5'));

// At equal worth, the weights are 97 and 32, so the light hero is about three times as likely. The
// expected `cfgId` combines the hero's id with the 5 passed in: 6201 * 100 + 5 = 620_105.
test('a light hero is more likely than an undead hero with the same worth', () => {
  const hero = (id: number, faction: FactionType, worth: number) =>
    c.heroCategoryEntry({ id, faction, worth, classType: 0, version: 0 }, 5);
  // The undead hero comes first here but second in both results, so the output doesn't follow the
  // order of the pool.
  const pool = [hero(1107, FactionType.undead, 4000), hero(6201, FactionType.light, 4000)];
  expect(c.cmdWeightedHero(pool, 5).cmds).toMatchObject([
    { weight: 97, cmds: [{ cfgId: 620_105, count: 1 }] },
    { weight: 32, cmds: [{ cfgId: 110_705 }] },
  ]);
  expect(c.heroShardChances(pool)[1]).toMatchObject({ chance: 11, cmds: [{ cfgId: 110_705, count: 50 }] });
});
