/*
 * Checks how `AssetList` turns commands into gains and costs, and how `AssetHelper` reduces
 * entries and rejects types. Commands are built with the real command functions, while held
 * amounts and owned mounts come from small readers registered before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { AssetType, CmdType, Quality } from '@/proto-enums';
import * as c from '../commands';
import { condAlways } from '../conditions';
import type { AssetEntry } from './asset-entry';
import { AssetHelper } from './asset-helper';
import { AssetList } from './asset-list';
import { registerHeldCount, registerMountCfgId } from './held-counts';

const { diamond, exp, gold, hero, identifiedGear, item, mount, solitaryHeal } = AssetType;
let held: number;

// The readers look at `held` when they are called, so a test can change the amount without
// registering them again. Resetting it here keeps such a change out of the next test.
beforeEach(() => {
  held = 10;
  for (const type of [item, gold]) registerHeldCount(type, () => held);
  registerMountCfgId((id) => (id === '5' ? 7 : null));
});

/**
 * Shortens entries to rows that are easy to compare. A missing `cfgId` shows as 0 and a guaranteed
 * gain as chance 1.
 */
const rows = (list: AssetEntry[]) =>
  list.map(({ type, cfgId, count, prob }) => [type, cfgId ?? 0, count, prob ?? 1]);

// Amounts of 0 are left out, as `diamond: 0` shows. The weights 6 and 4 give 6 / 10 = 0.6 and 4 /
// 10 = 0.4. In the nested case, the choice between two items replaces the outer 0.25 with 1 / 2
// instead of multiplying them to 0.125.
test.each<[string, c.Cmd[], gain: unknown[], cost?: unknown[]]>([
  ['amounts', [{ ...c.cmdExp(50), gold: -1000, diamond: 0 }], [[exp, 0, 50, 1]], [[gold, 0, -1000, 1]]],
  ['supplies', [c.cmdSolitaryHeal(3)], [[solitaryHeal, 0, 3, 1]]],
  [
    'items and heroes',
    [c.cmdAddHero(110_705, 2), c.cmdDelItem(5, 3)],
    [[hero, 110_705, 2, 1]],
    [[item, 5, -3, 1]],
  ],
  ['the type of an owned mount', [{ type: CmdType.delMountById, id: '5' }], [], [[mount, 7, -1, 1]]],
  ['nothing for an unknown mount', [{ type: CmdType.delMountById, id: '6' }], []],
  [
    'each outcome of a random choice with its chance',
    [c.cmdWeightGroup([6, c.cmdGold(1)], [4, c.cmdDiamond(1)])],
    [
      [gold, 0, 1, 0.6],
      [diamond, 0, 1, 0.4],
    ],
  ],
  [
    'only the innermost of nested chances',
    [c.cmdProb(0.25, [c.cmdRandom(c.cmdAddItem(1), c.cmdAddItem(2))])],
    [
      [item, 1, 1, 0.5],
      [item, 2, 1, 0.5],
    ],
  ],
  ['nothing for conditional commands', [c.cmdCond(condAlways(), c.cmdGold(5))], []],
])('lists %s', (_, cmds, gain, cost = []) => {
  const list = new AssetList(cmds);
  expect([rows(list.gain), rows(list.cost)]).toEqual([gain, cost]);
});

// The merged item has 5 + 3 = 8 pieces and keeps the other fields of the first entry, which is why
// its chance is 0.5.
test('merges equal assets except heroes', () => {
  const cmds = [c.cmdProb(0.5, [c.cmdAddItem(1, 5)]), c.cmdAddItem(1, 3), c.cmdAddHero(9), c.cmdAddHero(9)];
  expect(rows(new AssetList(cmds, true).gain)).toEqual([
    [item, 1, 8, 0.5],
    [hero, 9, 1, 1],
    [hero, 9, 1, 1],
  ]);
  expect(new AssetList(cmds).gain).toHaveLength(4);
});

// 10 / 3 is rounded down to 3 payments, and 2 / 3 to none.
test.each([
  [10, 3],
  [2, 0],
])('with %d items, a cost of 3 can be paid %d times', (count, times) => {
  held = count;
  const list = new AssetList([c.cmdDelItem(10_005, 3)]);
  expect([list.satisfiedTimes, list.enough]).toEqual([times, times > 0]);
});

// With merging, -100 + 100 leaves a cost of 0, which can be paid even though the player holds 10
// gold. The entry itself stays in the list.
test('a refund cancels a cost', () => {
  const plan = new AssetList([], true);
  plan.addCmds([c.cmdGold(-100), c.cmdGold(100)], true);
  expect([rows(plan.cost), plan.gain, plan.enough]).toEqual([[[gold, 0, 0, 1]], [], true]);
  const separate = new AssetList([], true);
  // Without `merge`, the refund is a second entry in `cost`. The entry of -100 still has to be
  // paid on its own, and 10 gold isn't enough.
  separate.addCmds([c.cmdGold(-100), c.cmdGold(100)]);
  expect([separate.cost.length, separate.enough]).toEqual([2, false]);
});

// `Math.floor` rounds towards negative infinity, so -4.5 becomes -5 and 4.5 becomes 4.
test('rounds multiplied costs up and multiplied gains down', () => {
  const list = new AssetList([c.cmdDelItem(1, 3), c.cmdAddItem(2, 3)]);
  const more = list.multiply(1.5);
  expect([more.cost[0]!.count, more.gain[0]!.count]).toEqual([-5, 4]);
  expect(list.change(-3).gain[0]!.count).toBe(0);
});

test('toHoldAsset keeps only the type and the configuration id', () => {
  expect(AssetHelper.toHoldAsset(gold)).toEqual({ type: gold });
  expect(AssetHelper.toHoldAsset({ type: item, cfgId: 5, count: 9, prob: 0.3 })).toEqual({
    type: item,
    cfgId: 5,
  });
  expect(AssetHelper.toHoldAsset({ type: gold, count: 9, quality: Quality.epic })).toEqual({ type: gold });
  expect(() => AssetHelper.getAttrValue(identifiedGear)).toThrow('Unhandled asset attr type: 20');
});
