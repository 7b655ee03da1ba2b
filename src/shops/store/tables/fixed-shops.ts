/*
 * Lists the goods of five shops that each take a single currency. The classes supply the currency
 * and the rows, while `GoodsTable` numbers the rows by position and derives the prices from the
 * worth of the gains. The order of the rows therefore matters: a row added anywhere but at the end
 * changes the ids of those behind it.
 */
import { cmdDelItem } from '@/rules/commands';
import { GoodsTable, gearOfEachSlot, heroShards, items } from './goods';

const FACTION_SHARDS = [20_010, 20_011, 20_012, 20_013];
const LIGHT_SHADOW_SHARDS = [20_014, 20_015];
const ANY_FACTION_SHARD = 20_009;
const SMALL_FACTION_SHARDS = [20_003, 20_004, 20_005, 20_006];
const SMALL_LIGHT_SHADOW_SHARDS = [20_007, 20_008];
const MALACHITE = 10_006;
const IDENTIFY_SIGIL = 10_026;

/** These goods cost honor points. */
export class ArenaShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_001);
  /**
   * No limit is passed here, so these goods are unlimited. The rows add up to 7 + 3 + 1 + 4 + 1,
   * which gives the sigil id 16.
   */
  protected createRows() {
    return [
      ...items(10, [...SMALL_LIGHT_SHADOW_SHARDS, ANY_FACTION_SHARD, ...FACTION_SHARDS]),
      ...items(10, [...LIGHT_SHADOW_SHARDS, 10_013]),
      ...items(100, [MALACHITE]),
      ...heroShards(5, [5204, 6302, 2207, 4406]),
      ...items(1, [IDENTIFY_SIGIL]),
    ];
  }
}

/** These goods cost expedition reputation. */
export class ExpeditionShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_003);
  protected createRows() {
    return [
      ...items(50, [MALACHITE]),
      ...items(500, [MALACHITE]),
      ...items(10, [ANY_FACTION_SHARD, ...SMALL_FACTION_SHARDS, ...SMALL_LIGHT_SHADOW_SHARDS]),
      ...heroShards(5, [1204, 2204, 3402, 4406, 5203, 6302]),
      ...items(500, [10_018]),
      ...items(100, [10_019]),
      ...items(1, [IDENTIFY_SIGIL]),
    ];
  }
}

/** These goods cost guild contribution. */
export class GuildShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_004);
  /**
   * The last argument of `items` and `heroShards` is the purchase limit. `gearOfEachSlot` gets
   * none and falls back to 1.
   */
  protected createRows() {
    return [
      ...heroShards(4, [4104, 1402, 2203, 3204], 2),
      ...heroShards(5, [4201, 4404, 1107, 1108], 1),
      ...heroShards(4, [6201, 5301], 5),
      ...heroShards(5, [2104, 2303, 3108, 3503], 1),
      ...items(10, [20_010], 8),
      ...gearOfEachSlot(53),
      ...items(10, [40_002, 40_003, 40_005], 8),
      ...items(1, [IDENTIFY_SIGIL], 8),
    ];
  }
}

/**
 * These 14 heroes take the ids 1 to 14 in the hero shop. One more would move everything after
 * them, such as the faction shards that start at 21.
 */
const SOUGHT_HEROES = [6302, 5204, 4406, 2207, 3402, 4504, 4505, 3205, 2205, 1503, 3108, 2204, 1107, 4404];

/** These goods cost soul shards. */
export class HeroShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_002);
  protected createRows() {
    return [
      ...heroShards(5, SOUGHT_HEROES, 1),
      ...heroShards(4, [6101, 5203], 1),
      ...heroShards(4, [3105, 2202, 1501, 4402], 2),
      ...items(10, [ANY_FACTION_SHARD, ...FACTION_SHARDS, ...LIGHT_SHADOW_SHARDS], 5),
    ];
  }
}

/** These goods cost wheel points. */
export class TravelGearShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_016);
  /**
   * Rounds to whole hundreds: 549 becomes 500 and 550 becomes 600. `GoodsTable` hands this method
   * over as a bare function, so it must not use `this`.
   */
  protected override roundPrice(price: number) {
    return Math.round(price / 100) * 100;
  }
  protected createRows() {
    return [
      ...gearOfEachSlot(43),
      ...heroShards(5, [1403, 3107, 2207, 4406], 1),
      ...items(1, [IDENTIFY_SIGIL], 1),
    ];
  }
}
