/*
 * Holds the static rows for items, grouped by how an item is used: currencies, hero shards,
 * chests, choice boxes, trinket shards and quest items. Each table is keyed by item id. Most rows
 * are tuples read by position, while chests are objects whose `gain` function builds the reward on
 * demand. The ids of the hero and trinket shards are also keys of the loot table, which decides
 * what the shards turn into, so the two must change together. Shards and chests share the 20_000
 * range, so a free id in one table may be taken in the other.
 */
import { ROUTES } from '@/core/routes';
import { FactionType, Quality, ShopType } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdBountyPoint, cmdDiamond, cmdMarkPaid, cmdVipExp } from '@/rules/commands';
import { type Cond, condLevel } from '@/rules/conditions';
import { identifiedGearOfEachSlot } from '../../gear/tables/gear-config';

const { common, uncommon, rare, epic, legendary, artifact } = Quality;
const { undead, arcane, demon, nature, shadow, light, all, mixed, premium } = FactionType;

/**
 * The enum value itself goes into the `tab` parameter, so the store page must understand the same
 * values.
 */
const shopRoute = (type: ShopType) => `${ROUTES.TABS_STORE}?tab=${type}`;

// Add a new item to the table that fits its use. Choose an id that none of these tables contains.

type BasicRow = readonly [quality: Quality, worth: number, route?: string, tags?: readonly string[]];
/** Currencies and materials. */
export const BASIC_ITEMS: Readonly<Record<number, BasicRow>> = {
  10_001: [epic, 2, shopRoute(ShopType.arena)],
  10_002: [epic, 1, shopRoute(ShopType.hero)],
  10_003: [epic, 0.2, shopRoute(ShopType.expedition)],
  10_004: [epic, 0.4, shopRoute(ShopType.guild), ['contribution']],
  10_005: [legendary, 1],
  10_006: [legendary, 0.4],
  10_007: [epic, 20, ROUTES.TABS_ARENA],
  10_008: [epic, 50, `${ROUTES.TABS_WHEEL}?tab=basic`],
  10_009: [legendary, 300, `${ROUTES.TABS_WHEEL}?tab=premium`],
  10_010: [epic, 20, `${ROUTES.TABS_SUMMON}?tab=normal`],
  10_011: [legendary, 200, `${ROUTES.TABS_SUMMON}?tab=normal`, ['summonScroll']],
  10_012: [legendary, 500, `${ROUTES.TABS_SUMMON}?tab=seer`],
  10_013: [epic, 5, `${ROUTES.TAB_HERO}?tab=replace`],
  10_014: [epic, 100, shopRoute(ShopType.summon)],
  10_015: [legendary, 30, ROUTES.TABS_BOUNTY],
  10_016: [legendary, 0.35, shopRoute(ShopType.wheel)],
  10_017: [epic, 20, ROUTES.TABS_TREASURE],
  10_018: [epic, 0.5, ROUTES.TABS_ARTIFACT],
  10_019: [legendary, 4, ROUTES.TABS_ARTIFACT],
  10_020: [legendary, 50, ROUTES.TAB_HERO],
  10_021: [epic, 0, ROUTES.TABS_EVENT],
  10_022: [epic, 0, ROUTES.TABS_EVENT],
  10_023: [epic, 0, ROUTES.TABS_EVENT],
  10_024: [epic, 0, ROUTES.TABS_EVENT],
  10_025: [legendary, 50, '', ['battlePass']],
  10_026: [epic, 200],
};

/**
 * Worth, star and pieces are all plain numbers, so the compiler doesn't notice when two of them
 * are swapped. Quality doesn't follow from the star: 20_009 is legendary and 20_017 is artifact,
 * yet both have star 5. The pieces do follow the star in these rows: 20 for star 3, 30 for star 4
 * and 50 for star 5.
 */
type FactionShardRow = readonly [
  quality: Quality,
  worth: number,
  icon: string,
  star: number,
  faction: FactionType,
  pieces: number,
];
/** These shards summon a random hero. `loot-table.ts` lists the possible heroes for each shard id. */
export const FACTION_SHARDS: Readonly<Record<number, FactionShardRow>> = {
  20_001: [rare, 2, 'shard-3', 3, all, 20],
  20_002: [epic, 4, 'shard-4', 4, all, 30],
  20_003: [epic, 8, 'shard-4', 4, undead, 30],
  20_004: [epic, 8, 'shard-4', 4, arcane, 30],
  20_005: [epic, 8, 'shard-4', 4, demon, 30],
  20_006: [epic, 8, 'shard-4', 4, nature, 30],
  20_007: [epic, 12, 'shard-4', 4, shadow, 30],
  20_008: [epic, 12, 'shard-4', 4, light, 30],
  20_009: [legendary, 60, 'shard-5', 5, all, 50],
  20_010: [legendary, 60, 'shard-5', 5, undead, 50],
  20_011: [legendary, 60, 'shard-5', 5, arcane, 50],
  20_012: [legendary, 60, 'shard-5', 5, demon, 50],
  20_013: [legendary, 60, 'shard-5', 5, nature, 50],
  20_014: [legendary, 90, 'shard-5', 5, shadow, 50],
  20_015: [legendary, 90, 'shard-5', 5, light, 50],
  20_016: [legendary, 90, 'shard-7', 5, premium, 50],
  20_017: [artifact, 120, 'shard-8', 5, undead, 50],
  20_018: [artifact, 120, 'shard-8', 5, arcane, 50],
  20_019: [artifact, 120, 'shard-8', 5, demon, 50],
  20_020: [artifact, 120, 'shard-8', 5, nature, 50],
  20_030: [artifact, 120, 'shard-8', 5, mixed, 50],
};

interface ChestRow {
  quality: Quality;
  worth: number;
  /** Number of items that one use consumes. Default: 1. */
  pieces?: number;
  icon?: string;
  /**
   * A function, so that commands and gear are built when somebody asks for the reward and not
   * while this module loads.
   */
  gain(): readonly Cmd[];
  /**
   * The use dialog treats an item without a condition as usable at once.
   */
  useCond?: Cond;
}
/**
 * The three chests of the novice chain share this icon, although each has its own id.
 */
const NOVICE_CHEST = 'item-20025';
/** Items with a fixed reward. */
export const CHESTS: Readonly<Record<number, ChestRow>> = {
  20_021: { quality: epic, worth: 100, gain: () => [cmdBountyPoint(1000)] },
  20_022: { quality: legendary, worth: 10, pieces: 50, gain: () => [cmdAddItem(10_012)] },
  20_023: {
    quality: epic,
    worth: 500,
    // The reward also marks an id as paid. The next chest uses a different one, 200_102, so the
    // two are recorded separately. Both give one point of VIP experience per 100 diamonds: 500
    // with 5, and 2000 with 20.
    gain: () => [cmdDiamond(500), cmdVipExp(5), cmdMarkPaid(200_101)],
  },
  20_024: {
    quality: legendary,
    worth: 2000,
    gain: () => [cmdDiamond(2000), cmdVipExp(20), cmdMarkPaid(200_102)],
  },
  20_025: {
    quality: uncommon,
    worth: 100,
    icon: NOVICE_CHEST,
    // Starts a chain: this chest contains 20_026, which in turn contains 20_027. Removing the
    // first command would cut the player off from the later chests of the chain. The gear rises
    // from uncommon to rare to epic along the way.
    gain: () => [
      cmdAddItem(20_026),
      cmdAddItem(10_011),
      cmdAddItem(10_012),
      ...identifiedGearOfEachSlot(0, uncommon),
    ],
  },
  20_026: {
    quality: rare,
    worth: 500,
    icon: NOVICE_CHEST,
    // The player receives this chest together with the first reward, but the level condition below
    // applies to its use. The chest therefore waits in the inventory until the condition is met.
    gain: () => [
      cmdAddItem(20_027),
      cmdAddItem(10_011, 2),
      cmdAddItem(10_012),
      ...identifiedGearOfEachSlot(1, rare),
    ],
    useCond: condLevel(30),
  },
  20_027: {
    quality: epic,
    worth: 2000,
    icon: NOVICE_CHEST,
    // The chain ends here, because this reward contains no further chest.
    gain: () => [cmdAddItem(10_011, 3), cmdAddItem(10_012), ...identifiedGearOfEachSlot(2, epic)],
    useCond: condLevel(60),
  },
};

/**
 * The choose dialog reports the player's choice by its position among the rewards and not by a
 * hero id, so treat the order of `heroes` as meaningful. Two boxes may list the same heroes at a
 * different worth, as 30_003 and 30_006 do.
 */
type ChoiceRow = readonly [quality: Quality, worth: number, heroes: readonly number[]];
/** The player chooses one of the heroes and gets shards of this hero. */
export const CHOICE_BOXES: Readonly<Record<number, ChoiceRow>> = {
  30_001: [
    legendary,
    3500,
    [
      110605, 110505, 130305, 120205, 150105, 140205, 150205, 210205, 210105, 210305, 250405, 250505, 220305,
      220205, 240205, 310505, 310405, 330105, 340105, 330205, 320405, 410405, 430305, 430405, 430505, 440205,
      450305,
    ],
  ],
  30_002: [artifact, 8000, [520505, 630305, 640205, 550105, 550205, 650105]],
  30_003: [artifact, 8000, [510205, 540105, 550305, 610305, 620205, 650205]],
  30_004: [artifact, 8000, [610205, 630205, 520405, 510105, 650105, 640205, 550105, 550205, 520505]],
  30_005: [artifact, 10000, [111005, 111205, 210605, 250805, 350505, 320705, 410705, 430805]],
  30_006: [artifact, 12000, [510205, 540105, 550305, 610305, 620205, 650205]],
};

/**
 * Rows with equal quality and pieces can still differ in their loot. Both 40_003 and 40_005 are
 * legendary with 50 pieces, but the loot of 40_005 leaves out the trinket kinds 1 to 10 and 28 to
 * 32, and its worth is 120 instead of 90.
 */
type TrinketShardRow = readonly [quality: Quality, worth: number, pieces: number];
/** These shards turn into a random trinket. `loot-table.ts` lists the possible trinkets for each shard id. */
export const TRINKET_SHARDS: Readonly<Record<number, TrinketShardRow>> = {
  40_001: [rare, 30, 20],
  40_002: [epic, 60, 30],
  40_003: [legendary, 90, 50],
  40_004: [artifact, 120, 100],
  40_005: [legendary, 120, 50],
  40_006: [artifact, 150, 100],
};

/** Story quests give and take these items. The player can't use them. */
export const QUEST_ITEMS: Readonly<Record<number, readonly [quality: Quality]>> = {
  50_001: [common],
  50_002: [common],
  50_003: [common],
};
