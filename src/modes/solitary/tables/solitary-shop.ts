/*
 * Turns a fixed list of rows into the goods of a shop, keyed by the position of the row. The price
 * isn't stored: it is calculated from the goods, the currency and the discount when a config is
 * created.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold, cmdHeroExp } from '@/rules/commands';
import { CostCalculator } from '@/rules/cost-calculator';
import type { Goods } from '@/shops/store/tables/goods';

/**
 * One unit of each currency, negative because a cost is a change that takes something away.
 */
const GOLD = cmdGold(-1);
const DIAMOND = cmdDiamond(-1);

type Row = readonly [gain: Cmd, currency: Cmd, discount: number, weight: number];

/**
 * The id of the goods is the position here, from 1, so a row inserted in the middle shifts the ids
 * of all later rows.
 */
const ROWS: readonly Row[] = [
  [cmdHeroExp(500_000), GOLD, 0.8, 400],
  [cmdHeroExp(500_000), DIAMOND, 0.8, 200],
  [cmdAddItem(10_005, 1000), DIAMOND, 0.8, 200],
  [cmdAddItem(10_005, 500), DIAMOND, 0.8, 400],
  [cmdAddItem(10_007, 5), GOLD, 0.6, 70],
  [cmdAddItem(10_007, 5), DIAMOND, 0.6, 200],
  [cmdAddItem(10_008, 5), GOLD, 0.6, 200],
  [cmdAddItem(10_008, 5), DIAMOND, 0.6, 100],
  [cmdAddItem(10_009, 5), DIAMOND, 0.6, 100],
  [cmdAddItem(10_009, 5), DIAMOND, 0.8, 100],
  [cmdAddItem(10_011, 2), DIAMOND, 0.6, 100],
  [cmdAddItem(10_011, 2), DIAMOND, 0.7, 200],
  [cmdAddItem(10_011, 2), DIAMOND, 0.8, 300],
  [cmdAddItem(10_012, 1), DIAMOND, 0.6, 50],
  [cmdAddItem(10_012, 1), DIAMOND, 0.7, 100],
  [cmdAddItem(10_012, 1), DIAMOND, 0.8, 200],
  [cmdAddItem(10_020, 20), DIAMOND, 0.7, 100],
  [cmdAddItem(10_020, 20), DIAMOND, 0.8, 200],
  [cmdAddItem(10_015, 10), DIAMOND, 0.7, 300],
  [cmdAddItem(10_015, 10), DIAMOND, 0.6, 200],
  [cmdAddItem(10_026, 1), DIAMOND, 0.8, 150],
];

export interface SolitaryGoods extends Goods {
  discount: number;
  /** The relative probability that the shop offers these goods. */
  weight: number;
}

/** `limit` is 0 here, because the server chooses it at random every day. */
export class SolitaryShopConfig extends ConfigTable<number, SolitaryGoods> {
  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): SolitaryGoods {
    const [gain, currency, discount, weight] = ROWS[id - 1]!;
    // The discount is the part of the value that is paid: goods worth 500 diamonds cost 300 at 0.6
    // and 400 at 0.8.
    const cost = CostCalculator.calcCost(currency, gain, discount);
    return { id, gain: [gain], cost: [cost], limit: 0, discount, weight };
  }
}
