/*
 * Builds the goods of the daily shop from compact rows. The id of an entry is its position in
 * `ROWS` plus one. `createKeys` and `createConfig` both depend on this offset, and a row inserted
 * in the middle would shift the ids of those after it.
 */
import { ConfigTable } from '@/core/config-table';
import { cmdAddItem, cmdDiamond } from '@/rules/commands';
import { type Cond, condAlways, condVipLevel } from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';
import type { Goods } from './goods';

type Row = readonly [itemId: number, count: number, limit: number, discount: number, vipLevel?: number];
const ROWS: readonly Row[] = [
  [10_008, 1, 1, 1],
  [10_007, 1, 6, 0.7],
  [10_008, 1, 4, 0.7],
  [20_001, 20, 1, 0.5],
  [10_009, 1, 2, 0.6],
  [10_012, 1, 1, 1],
  [10_006, 1000, 3, 0.9],
  [40_003, 5, 1, 0.8],
  [40_004, 5, 1, 0.8],
  [10_013, 20, 5, 0.7, 1],
  [20_010, 1, 5, 0.8, 2],
  [10_013, 100, 1, 0.8, 3],
  [10_011, 1, 1, 0.8, 4],
  [10_026, 1, 2, 0.8],
];

interface DailyGoods extends Goods {
  discount: number;
  cond: Cond;
}

/** These goods cost diamonds. */
export class DailyShopConfig extends ConfigTable<number, DailyGoods> {
  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): DailyGoods {
    const [itemId, count, limit, discount, vipLevel] = ROWS[id - 1]!;
    const gain = cmdAddItem(itemId, count);
    // The price follows from the worth of the gain. Item 10_008 costs 50 in the first row at
    // discount 1, and 35 in the third at 0.7.
    const cost = CostCalculator.calcCost(cmdDiamond(-1), gain, discount);
    const cond = vipLevel ? condVipLevel(vipLevel) : condAlways();
    return { id, gain: [gain], cost: [cost], limit, discount, cond };
  }
}
