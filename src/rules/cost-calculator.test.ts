/*
 * Checks prices with simple asset tables in which the value of an item or mount equals its id. The
 * expected counts can thus be worked out by hand: item 15 costs 15 diamonds.
 */
import { beforeAll, expect, test } from 'vitest';
import { AssetType } from '@/proto-enums';
import { registerAssetTable } from './assets/asset-tables';
import { type Cmd, cmdAddItem, cmdAddMount, cmdCrystal, cmdDelItem, cmdDiamond, cmdGold } from './commands';
import { CostCalculator } from './cost-calculator';

beforeAll(() => {
  const table = { tryCfg: () => null, getName: () => '', getWorth: (id: number) => id };
  registerAssetTable(AssetType.item, table);
  registerAssetTable(AssetType.mount, table);
});

// The columns are the currencies, the goods and the expected price. In the third row, ten items
// worth 11 each make 110, and one diamond plus one crystal are worth 11, so the player pays 10 of
// each. In the fourth, a mount worth 100 and gold worth 50 cost 30 items worth 5.
test.each<[Cmd[], Cmd[], Cmd[]]>([
  [[cmdDiamond(-1)], [cmdAddItem(15, 1)], [cmdDiamond(-15)]],
  [[cmdGold(-1)], [cmdAddItem(15, 1)], [cmdGold(-15_000)]],
  [[cmdDiamond(-1), cmdCrystal(-1)], [cmdAddItem(11, 10)], [cmdDiamond(-10), cmdCrystal(-10)]],
  [[cmdDelItem(5, 1)], [cmdAddMount(100), cmdGold(50_000)], [cmdDelItem(5, 30)]],
  [[], [cmdAddItem(15, 1)], []],
])('if players pay with %j, the price of %j is %j', (costs, gains, expected) =>
  expect(CostCalculator.calcCosts(costs, gains)).toEqual(expected),
);

// Half of 15 is 7.5, which is rounded to 8.
test('applies a price factor', () =>
  expect(CostCalculator.calcCost(cmdDiamond(-1), cmdAddItem(15, 1), 0.5)).toEqual(cmdDiamond(-8)));

// The first case gives a count of 0, the second divides by 0 and gives infinity. Both end in the
// same error.
test.each([
  ['the gain is worth nothing', cmdDiamond(-1), cmdAddItem(0, 1)],
  ['the currency is worth nothing', cmdDelItem(0, 1), cmdAddItem(5, 1)],
])('throws if %s', (_, cost, gain) =>
  expect(() => CostCalculator.calcCosts([cost], [gain])).toThrow('Count is 0, cost: '),
);
