/*
 * Builds the three parts of the seven-day event: quests, packs and completion tiers. Quests and
 * packs start as compact table rows, and the functions below turn them into configs with an id
 * from the row position and a condition that keeps them locked until their day. The tiers need 10
 * to 70 claimed quests, so the last one requires all 70 quests of the table. A change in the
 * number of quests therefore affects the tiers as well.
 */
import { CmdSource, Quality } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdAddMount, cmdDiamond, cmdGold } from '@/rules/commands';
import * as c from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';
import type { DayPackCfg, DayStageCfg, Gain } from './event-cfg';

/** Gold for the five quests of a group. */
const GOLD = [10_000, 20_000, 30_000, 50_000, 100_000];

/**
 * Makes one item reward for each of the five quests in a group, with the larger count for the last
 * two: `items(10_005, 30, 50)` gives 30, 30, 30, 50 and 50.
 */
const items = (itemId: number, few: number, many: number) =>
  [few, few, few, many, many].map((count) => cmdAddItem(itemId, count));

/**
 * Takes only the count, so it can be passed straight to `map`. If `condHeroSummon` were passed
 * there itself, it would get the array index as its source.
 */
const summons = (count: number) => c.condHeroSummon(count, CmdSource.SUMMON_PREMIUM);

/**
 * Each group needs exactly five conditions and five items, matching the five gold amounts. A sixth
 * condition would find no gold or item and would get the same id as the first quest of the next
 * group. Ids depend on the order of the groups, so a new group belongs at the end.
 */
const QUEST_GROUPS: (readonly [day: number, conds: readonly c.Cond[], items: readonly Cmd[]])[] = [
  [1, [10, 20, 30, 45, 60].map((n) => c.condCampaignLevel(n)), items(10_005, 30, 50)],
  [
    1,
    [4, 8, 12, 14, 16].map((n) => c.condFriendshipSent(n)),
    [230_103, 240_103, 230_203, 250_303, 310_203].map((id) => cmdAddItem(id, 20)),
  ],
  [2, [20, 30, 50, 70, 90].map((n) => c.condTowerLevel(n)), items(10_015, 2, 4)],
  [2, [3, 5, 10, 30, 50].map(summons), items(10_006, 100, 200)],
  [3, [40, 60, 80, 100, 120].map((n) => c.condWheelTimes(n)), items(10_006, 150, 300)],
  [
    3,
    [
      c.condHeroLevel(6, 60),
      c.condHeroLevel(6, 80),
      c.condHeroLevel(6, 100),
      c.condHeroLevel(1, 120),
      c.condHeroLevel(3, 120),
    ],
    items(10_015, 2, 4),
  ],
  [
    4,
    [Quality.common, Quality.uncommon, Quality.rare, Quality.epic, Quality.legendary].map((quality) =>
      c.condBountyClaimed(1, quality),
    ),
    items(10_015, 2, 4),
  ],
  [4, [4, 8, 12, 16, 20].map((n) => c.condBountyClaimed(n)), items(10_006, 100, 200)],
  [5, [7, 9, 11, 13, 15].map((n) => c.condExpeditionStage('>=', n)), items(20_003, 10, 15)],
  [
    5,
    [
      c.condHeroFuse(1, 5),
      c.condHeroFuse(3, 5),
      c.condHeroAscend(1, 6),
      c.condHeroAscend(2, 6),
      c.condHeroAscend(3, 6),
    ],
    items(20_003, 10, 15),
  ],
  [
    6,
    [c.condHeroGem(6, 3), c.condHeroGem(5, 4), c.condHeroGem(4, 5), c.condHeroGem(3, 7), c.condHeroGem(2, 9)],
    items(10_008, 2, 3),
  ],
  [6, [1050, 1100, 1150, 1200, 1250].map((n) => c.condArenaScore(n)), items(10_008, 1, 2)],
  [
    7,
    [
      c.condHeroTotal(1, 5),
      c.condHeroTotal(2, 5),
      c.condHeroTotal(3, 5),
      c.condHeroTotal(4, 5),
      c.condHeroTotal(1, 6),
    ],
    items(20_003, 10, 15),
  ],
  [7, [40, 50, 55, 60, 65].map((n) => c.condLevel(n)), items(10_013, 15, 20)],
];

/** Day 1 is the day on which the player joined. */
const fromDay = (day: number, cond: c.Cond) => c.condAndSkipAlways(c.condJoinedDays('>=', day - 1), cond);

/**
 * The third group has index 2, so its quests get the ids 11 to 15. They belong to day 2 and open
 * once the player has joined at least 1 day ago.
 */
export const sevenDayQuests = (): DayStageCfg[] =>
  QUEST_GROUPS.flatMap(([day, conds, gains], group) =>
    conds.map((cond, index) => ({
      id: group * 5 + index + 1,
      day,
      cond: fromDay(day, cond),
      gain: [cmdGold(GOLD[index]!), gains[index]!],
    })),
  );

const always = c.condAlways();
/** VIP experience is the total amount that the player has paid, in US dollars. */
const paid = (dollars: number) => c.condVipExp(dollars);

type PackRow = readonly [day: number, cond: c.Cond, costKinds: readonly Cmd[], gain: Gain];

/**
 * Each day has a free pack followed by one that needs a total payment. The totals rise from 1 to
 * 30 and use no separate counter, so earlier payments count towards later packs. Day 1 has the ids
 * 1001 and 1002, day 7 has 1013 and 1014.
 */
const PACKS: readonly PackRow[] = [
  [1, always, [], [cmdDiamond(100), cmdAddItem(10_005, 100)]],
  [1, paid(1), [], [cmdDiamond(600), cmdAddItem(111_105, 50), cmdAddMount(10_015), cmdAddItem(220_304, 30)]],
  [2, always, [], [cmdDiamond(150), cmdAddItem(10_006, 500)]],
  [2, paid(3), [], [cmdDiamond(800), cmdAddItem(10_009, 2), cmdAddItem(10_011, 4)]],
  [3, always, [], [cmdDiamond(200), cmdAddItem(10_011, 10)]],
  [3, paid(6), [], [cmdDiamond(1200), cmdAddItem(10_009, 3), cmdAddItem(10_018, 2000)]],
  [4, always, [], [cmdDiamond(250), cmdAddItem(10_015, 5)]],
  [4, paid(10), [], [cmdDiamond(1600), cmdAddItem(10_012, 3), cmdAddItem(10_011, 10)]],
  [5, always, [], [cmdDiamond(300), cmdDiamond(500)]],
  [5, paid(15), [], [cmdDiamond(2400), cmdAddItem(10_006, 8000)]],
  [6, always, [], [cmdDiamond(350), cmdAddItem(10_008, 12)]],
  [6, paid(20), [], [cmdDiamond(3200), cmdAddItem(10_013, 400), cmdAddItem(10_008, 40)]],
  [7, always, [], [cmdDiamond(400), cmdAddItem(111_105, 50)]],
  [7, paid(30), [], [cmdDiamond(4000), cmdAddItem(111_105, 50), cmdAddItem(10_011, 20)]],
];

/** Quests and packs of the same event must have different ids. */
const FIRST_PACK_ID = 1001;
/**
 * Serves both as the discount in the config and as the factor for the costs. The two agree only
 * because half off and half the price are the same; a discount of 0.3 would need a factor of 0.7.
 */
const DISCOUNT = 0.5;

/**
 * Also used with an empty list by another event, which then has no packs. Costs are rounded to
 * whole numbers, and a half is rounded up: a count of 25 becomes 13.
 */
export const dayPacks = (rows: readonly PackRow[]): DayPackCfg[] =>
  rows.map(([day, cond, costKinds, gain], index) => ({
    id: FIRST_PACK_ID + index,
    day,
    discount: DISCOUNT,
    cond: fromDay(day, cond),
    cost: CostCalculator.calcCosts(costKinds, gain, (count) => Math.round(count * DISCOUNT)),
    gain,
  }));

export const sevenDayPacks = () => dayPacks(PACKS);

/** One reward for every ten claimed quests. */
export const completionTiers = () =>
  [1, 2, 3, 4, 5, 6, 7].map((id) => ({
    id,
    count: 10 * id,
    gain: [cmdDiamond(100 * id), cmdAddItem(10_005, 200 * id), cmdGold(1_000_000 * id)],
  }));
