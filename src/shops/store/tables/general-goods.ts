/*
 * Builds the pool of goods for the general shop, with a full set for each level range. The ranges
 * share `ROWS` and differ in the gear that is added behind them. `entries` packs the range and the
 * row into one id, and `createConfig` unpacks the range again, so both must use the same
 * numbering.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold, cmdHeroExp } from '@/rules/commands';
import { CostCalculator } from '@/rules/cost-calculator';
import { type Goods, gearOfEachSlot, heroShards } from './goods';

/**
 * One unit of each currency, negative because the player pays it. `calcCost` turns it into the
 * full price.
 */
const gold = cmdGold(-1);
const diamond = cmdDiamond(-1);

/**
 * Weight and discount are both plain numbers, so the compiler doesn't notice if they are swapped.
 */
type Row = readonly [weight: number, discount: number, gain: Cmd, currency: Cmd];

const exp = (amount: number, currency: Cmd): Row => [300, 1, cmdHeroExp(amount), currency];
const item = (weight: number, discount: number, id: number, count: number, currency: Cmd): Row => [
  weight,
  discount,
  cmdAddItem(id, count),
  currency,
];

/** These goods are available at every player level. */
const ROWS: readonly Row[] = [
  exp(5000, gold),
  exp(20_000, diamond),
  exp(50_000, gold),
  item(225, 1, 10_005, 30, gold),
  item(225, 1, 10_005, 50, gold),
  item(225, 1, 10_005, 100, diamond),
  item(225, 1, 10_005, 1000, diamond),
  item(300, 1, 10_006, 200, gold),
  item(300, 1, 10_006, 300, diamond),
  item(300, 1, 10_006, 500, gold),
  item(450, 1, 10_007, 1, gold),
  item(450, 0.7, 10_007, 1, diamond),
  item(500, 0.6, 10_007, 10, diamond),
  item(450, 1, 10_008, 1, gold),
  item(450, 0.6, 10_008, 1, diamond),
  item(500, 0.6, 10_008, 8, diamond),
  item(900, 1, 10_010, 1, gold),
  item(500, 0.8, 10_011, 1, diamond),
  item(20, 1, 10_012, 1, diamond),
  item(200, 0.3, 20_001, 20, diamond),
  item(80, 0.5, 10_013, 100, diamond),
  ...heroShards(
    3,
    [
      1102, 1103, 1201, 1302, 1401, 2301, 2302, 2401, 2502, 2503, 3102, 3103, 3202, 3501, 3502, 4101, 4102,
      4302, 4501, 4502,
    ],
  ).map(({ gain }): Row => [45, 1, gain, diamond]),
  item(400, 0.7, 20_002, 30, gold),
  ...heroShards(4, [1104, 1303, 1105, 2504, 2505, 2101, 3203, 3401, 3104, 4103, 4304, 4503]).map(
    ({ gain }): Row => [5, 0.8, gain, diamond],
  ),
  item(50, 0.6, 20_003, 30, gold),
];

/** Ids of goods begin with the number of the level range: 2001 to 2999 are for levels 41 to 80. */
const BANDS: readonly [minLevel: number, maxLevel: number, gearSuffix: number][] = [
  [0, 40, 33],
  [41, 80, 41],
  [81, 110, 42],
  [111, 140, 43],
  [141, 999, 44],
];

interface GeneralGoods extends Goods {
  minLevel: number;
  maxLevel: number;
  /** A higher weight makes these goods more likely. */
  weight: number;
  /**
   * Share of the full price that is still paid: at 0.6, goods worth 50 diamonds cost 30.
   */
  discount: number;
}

/** The general shop picks goods from this table. */
export class GeneralGoodsConfig extends ConfigTable<number, GeneralGoods> {
  /**
   * The first row of the first range gets id 1001. The 55 shared rows come first, so gear has the
   * numbers 56 to 65 in each range. More than 999 rows would run into the ids of the next range.
   */
  private readonly entries = new Map(
    BANDS.flatMap(([, , suffix], band) =>
      [...ROWS, ...gearOfEachSlot(suffix).map(({ gain }): Row => [113, 1, gain, diamond])].map(
        (row, index): [number, Row] => [(band + 1) * 1000 + index + 1, row],
      ),
    ),
  );

  protected createKeys() {
    return [...this.entries.keys()];
  }

  protected createConfig(id: number): GeneralGoods {
    const [weight, discount, gain, currency] = this.entries.get(id)!;
    // Id 3056 gives 3, which selects `BANDS[2]` with the levels 81 to 110.
    const [minLevel, maxLevel] = BANDS[Math.floor(id / 1000) - 1]!;
    const cost = CostCalculator.calcCost(currency, gain, discount);
    // The limits set by `heroShards` and `gearOfEachSlot` were dropped when their rows were
    // mapped, so the limit of 1 is set here.
    return { id, minLevel, maxLevel, weight, discount, gain: [gain], cost: [cost], limit: 1 };
  }
}
