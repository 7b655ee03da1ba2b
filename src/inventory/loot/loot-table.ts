/*
 * Maps loot ids to reward commands, such as random heroes, chance groups and the prizes of the
 * wheels. Each row is a function, so the hero lookups wait until `LootTable` builds that row.
 * Callers go through `lootIds` and `lootCmds`, which fetch the table from the container. The
 * weights within a group are relative to their sum and needn't add up to 100.
 */
import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import { HeroCategory } from '@/proto-enums';
import {
  type ChanceEntry,
  type Cmd,
  cmdAddItemChance,
  cmdAddTrinketChance,
  cmdChanceGroup,
  cmdDiamondChance,
  cmdGoldChance,
  cmdHeroExpChance,
  cmdRandomHero,
  cmdWeightedHero,
  emptyChance,
  heroShardChances,
} from '@/rules/commands';
import { WHEEL_PRIZES } from './wheel-prizes';

/**
 * A row must stay a function. Resolving the heroes while this module loads would make the result
 * depend on the import order.
 */
type Loot = () => Cmd;
const H = HeroCategory;

/**
 * Asks the container at once, so call it only inside the function of a row.
 */
const heroes = (...categories: HeroCategory[]) => resolve(HeroCategoryTable).getCfgs(...categories);
const randomHero =
  (category: HeroCategory): Loot =>
  () =>
    cmdRandomHero(heroes(category));

/**
 * Both limits are inclusive, and by default there is no upper one.
 */
interface Weighted {
  factor?: number;
  minWorth?: number;
  maxWorth?: number;
}
/**
 * Filters by worth before the weights are assigned, so excluded heroes have no influence on the
 * chances. For 20_016, a star 5 light or shadow hero worth 4500 is still in the pool, and one
 * worth 4501 isn't.
 */
const weightedHero =
  (categories: HeroCategory[], { factor, minWorth = 0, maxWorth = Infinity }: Weighted = {}): Loot =>
  () =>
    cmdWeightedHero(
      heroes(...categories).filter(({ worth }) => worth >= minWorth && worth <= maxWorth),
      factor,
    );
const ELITE = { minWorth: 8000 };

/** The trinkets of one quality, from kind `first` to kind `last`, each at level 1 and with the same chance. */
const trinkets = (quality: number, first: number, last: number, chance: number): ChanceEntry[] =>
  Array.from({ length: last - first + 1 }, (_, index) =>
    cmdAddTrinketChance(quality * 100_000 + (first + index) * 100 + 1, 1, chance),
  );
/**
 * These numbers become the first digit of a trinket id. For example, kind 12 of EPIC has the id 4
 * * 100_000 + 12 * 100 + 1 = 401_201.
 */
const [COMMON, UNCOMMON, RARE, EPIC, LEGENDARY, ARTIFACT] = [1, 2, 3, 4, 5, 6];

/**
 * Accepts single entries and lists side by side and flattens them by one level, so the result of
 * `trinkets` can stand next to `emptyChance`.
 */
const group =
  (...entries: readonly (ChanceEntry | readonly ChanceEntry[])[]): Loot =>
  () =>
    cmdChanceGroup(...entries.flat());

/** A random reward for fights in the arena and on expeditions. */
const fightReward = (itemId: number, ...counts: number[]) =>
  group(
    [2200, 3600, 4300].map((exp, index) => cmdHeroExpChance(exp, [6, 4, 2][index]!)),
    [5, 10, 15].map((diamonds, index) => cmdDiamondChance(diamonds, 3 - index)),
    [29_000, 36_000, 47_000].map((gold, index) => cmdGoldChance(gold, 3 - index)),
    counts.map((count, index) => cmdAddItemChance(itemId, count, 3 - index)),
  );

/** Rewards of a seer summon. All of them are shards for heroes of one faction. */
const seerPool =
  (star4Shard: number, star5Shard: number, ...factionHeroes: HeroCategory[]): Loot =>
  () =>
    cmdChanceGroup(
      cmdAddItemChance(star4Shard, 15, 700),
      cmdAddItemChance(star5Shard, 15, 1000),
      cmdAddItemChance(star5Shard, 20, 1000),
      cmdAddItemChance(star5Shard, 25, 400),
      ...heroShardChances(heroes(...factionHeroes)),
    );

/**
 * The weights add up to 360 + 100 + 5 + 110 = 575, so the shard has a chance of 5 in 575, which is
 * less than 1 percent. Changing one weight shifts the chances of all the others.
 */
const idleShards = (shard: number) =>
  group(
    cmdAddItemChance(10_006, 3, 360),
    cmdAddItemChance(10_005, 2, 100),
    cmdAddItemChance(shard, 1, 5),
    emptyChance(110),
  );
/**
 * `chance` is the weight of each of the ten trinkets and not of all together. For 220_003, the sum
 * is 10 * 10 + 200 + 1860 = 2160, so some trinket drops in about 4.6 percent of the cases.
 */
const idleTrinkets = (chance: number, shard: number, shardChance: number, nothing: number) =>
  group(trinkets(UNCOMMON, 1, 10, chance), cmdAddItemChance(shard, 1, shardChance), emptyChance(nothing));

/**
 * Shard ids and their loot share the same number, so a new random shard needs a row here too. With
 * equal keys, the later one wins without an error at the spread of `WHEEL_PRIZES`, so its range
 * from 101_101 to 101_608 must stay free of other rows.
 */
const ROWS: Readonly<Record<number, Loot>> = {
  20_001: randomHero(H.star3),
  20_002: randomHero(H.star4),
  20_003: randomHero(H.star4Undead),
  20_004: randomHero(H.star4Arcane),
  20_005: randomHero(H.star4Demon),
  20_006: randomHero(H.star4Nature),
  20_007: randomHero(H.star4Shadow),
  20_008: randomHero(H.star4Light),
  20_009: weightedHero([H.star5], { factor: 5 }),
  20_010: weightedHero([H.star5Undead]),
  20_011: weightedHero([H.star5Arcane]),
  20_012: weightedHero([H.star5Demon]),
  20_013: weightedHero([H.star5Nature]),
  20_014: weightedHero([H.star5Shadow]),
  20_015: weightedHero([H.star5Light]),
  20_016: weightedHero([H.star5Light, H.star5Shadow], { maxWorth: 4500 }),
  20_017: weightedHero([H.star5Undead], ELITE),
  20_018: weightedHero([H.star5Arcane], ELITE),
  20_019: weightedHero([H.star5Demon], ELITE),
  20_020: weightedHero([H.star5Nature], ELITE),
  20_030: weightedHero([H.star5Undead, H.star5Arcane, H.star5Demon, H.star5Nature], ELITE),

  40_001: group(trinkets(RARE, 1, 10, 1)),
  40_002: group(trinkets(EPIC, 1, 12, 1)),
  40_003: group(trinkets(LEGENDARY, 1, 10, 3), trinkets(LEGENDARY, 11, 43, 1)),
  40_004: group(
    trinkets(ARTIFACT, 1, 5, 130),
    trinkets(ARTIFACT, 7, 7, 64),
    trinkets(ARTIFACT, 8, 11, 130),
    trinkets(ARTIFACT, 12, 12, 64),
    trinkets(ARTIFACT, 14, 14, 130),
    trinkets(ARTIFACT, 15, 45, 40),
  ),
  40_005: group(trinkets(LEGENDARY, 11, 27, 1), trinkets(LEGENDARY, 33, 43, 1)),
  40_006: group(trinkets(ARTIFACT, 15, 30, 1), trinkets(ARTIFACT, 36, 45, 1)),

  100_001: fightReward(10_005, 12, 20, 24),
  100_003: fightReward(10_003, 15, 25, 35),

  ...WHEEL_PRIZES,

  102_001: weightedHero([H.star1, H.star2, H.star3, H.star4, H.star5]),
  102_002: weightedHero([H.star3, H.star4]),
  102_003: weightedHero([H.star5], { factor: 5 }),
  102_004: seerPool(20_003, 20_010, H.star4Undead, H.star5Undead),
  102_005: seerPool(20_004, 20_011, H.star4Arcane, H.star5Arcane),
  102_006: seerPool(20_005, 20_012, H.star4Demon, H.star5Demon),
  102_007: seerPool(20_006, 20_013, H.star4Nature, H.star5Nature),
  // Light and shadow share this pool. It needs two shard ids per star, while `seerPool` takes only
  // one, so the group is written out. Its item weights add up to 6800, compared with 3100 in
  // `seerPool`, before the hero shards are added.
  102_008: () =>
    cmdChanceGroup(
      cmdAddItemChance(20_007, 15, 2000),
      cmdAddItemChance(20_008, 15, 2000),
      cmdAddItemChance(20_014, 15, 1400),
      cmdAddItemChance(20_015, 15, 1400),
      ...heroShardChances(heroes(H.star4Light, H.star5Light, H.star4Shadow, H.star5Shadow)),
    ),

  210_001: group(
    cmdAddItemChance(10_006, 3, 180),
    cmdAddItemChance(10_005, 2, 50),
    cmdAddItemChance(20_002, 1, 50),
    emptyChance(8),
  ),
  210_002: group(
    cmdAddItemChance(10_006, 3, 180),
    cmdAddItemChance(10_005, 2, 50),
    cmdAddItemChance(20_003, 1, 15),
    emptyChance(43),
  ),
  210_003: idleShards(20_011),
  210_004: idleShards(20_012),
  210_005: idleShards(20_013),
  210_006: idleShards(20_014),
  210_007: idleShards(20_010),

  220_001: group(trinkets(COMMON, 1, 10, 10), emptyChance(1340)),
  220_002: group(trinkets(COMMON, 1, 10, 10), trinkets(UNCOMMON, 1, 10, 10), emptyChance(2680)),
  220_003: idleTrinkets(10, 40_001, 200, 1860),
  220_004: idleTrinkets(40, 40_002, 300, 6631),
  220_005: idleTrinkets(40, 40_003, 100, 5900),
  220_006: idleTrinkets(50, 40_004, 100, 7255),
};

class LootTable extends ConfigTable<number, Cmd> {
  protected createKeys() {
    // Object keys are strings, so they are turned back into numbers. JavaScript lists such integer
    // keys in ascending order, however the rows are arranged above.
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number) {
    const loot = ROWS[id];
    // The type of `ROWS` promises a row for any number, so the compiler doesn't catch a wrong id.
    // The error names it at the first lookup instead of passing on an empty reward.
    if (!loot) throw new Error(`No loot has the id ${id}`);
    return loot();
  }
}

/**
 * The table is resolved on each call and not on import, so the container can be set up after this
 * module has loaded.
 */
export const lootIds = () => resolve(LootTable).keys;

/** Returns the reward for each id. A random reward contains all possible results and their chances. */
export const lootCmds = (...ids: number[]): Cmd[] => ids.map((id) => resolve(LootTable).cfg(id));
