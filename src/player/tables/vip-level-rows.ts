/*
 * Holds the numbers for each VIP level as compact tuples, from which `VipLevelConfig` builds its
 * rows. The position of a row is its level, so inserting or moving a row renumbers those after it.
 * The total experience must rise from row to row: the lookup takes the last row that the
 * experience reaches, and the experience for the next level is the difference between neighbours,
 * such as 5 - 1 = 4 at level 1. The commands of the packs are created when the function is called,
 * not on import.
 */
import {
  type Cmd,
  cmdAddGear as gear,
  cmdAddItem as item,
  cmdGold as gold,
  cmdHeroExp as heroExp,
} from '@/rules/commands';

/** How much a VIP level raises each limit. */
type ExtraLimits = readonly [
  heroBag: number,
  idleHours: number,
  arenaAttempts: number,
  fastLoots: number,
  bounties: number,
  trialPurchases: number,
  gearBag: number,
  travelRestores: number,
];

/**
 * The entries are read by position, and since the limits are all numbers, two swapped ones would
 * still compile. Each limit is the whole bonus at that level, not the increase over the level
 * before: level 2 gives 40 hero places, not 20 + 40. A limit of 0 leaves the privilege out of the
 * level's list. The idle time is in hours and is converted later, so 2 becomes 7,200,000 ms. The
 * price is positive here and is negated when it becomes a cost.
 */
export type VipLevelData = readonly [
  totalExp: number,
  extraLimits: ExtraLimits,
  packPriceInDiamonds: number,
  pack: readonly Cmd[],
];

/** The first row is level 0, the second level 1, and so on. */
export const vipLevelRows = (): readonly VipLevelData[] => [
  [0, [0, 0, 0, 0, 0, 0, 0, 0], 88, [heroExp(200_000), item(10_005, 50), item(10_006, 80)]],
  [1, [20, 2, 0, 0, 1, 1, 10, 1], 288, [gold(2_000_000), item(10_005, 300), item(10_006, 500)]],
  [5, [40, 4, 1, 0, 2, 1, 20, 1], 688, [heroExp(2_000_000), item(10_005, 1200), item(10_006, 2000)]],
  [20, [60, 6, 1, 1, 3, 1, 30, 1], 1088, [gold(6_000_000), item(10_009, 1), item(10_012, 1)]],
  [50, [80, 8, 1, 1, 4, 2, 40, 1], 1888, [heroExp(4_000_000), item(20_010, 50), item(10_012, 1)]],
  [80, [100, 10, 1, 2, 5, 2, 50, 1], 2288, [gold(9_000_000), item(430_705, 50), item(10_012, 1)]],
  [
    120,
    [140, 12, 1, 2, 6, 2, 70, 2],
    3888,
    [heroExp(6_000_000), item(430_705, 50), item(40_002, 60), item(10_012, 2)],
  ],
  [
    160,
    [180, 14, 1, 2, 7, 3, 90, 2],
    3888,
    [gold(12_000_000), item(30_005, 1), item(40_002, 60), item(10_012, 2)],
  ],
  [
    200,
    [220, 16, 2, 2, 8, 3, 110, 2],
    4888,
    [heroExp(8_000_000), item(30_004, 1), item(10_012, 3), gear(1051)],
  ],
  [
    240,
    [260, 18, 2, 3, 9, 3, 130, 2],
    4888,
    [gold(15_000_000), item(30_005, 1), item(10_012, 3), gear(2051)],
  ],
  [
    320,
    [300, 20, 2, 3, 10, 4, 150, 3],
    10_888,
    [heroExp(10_000_000), item(30_002, 1), gear(4051), gear(3051)],
  ],
  [
    480,
    [340, 22, 2, 3, 11, 4, 170, 3],
    16_888,
    [gold(30_000_000), item(30_002, 1), gear(1052), gear(4052), item(20_017, 100)],
  ],
  [
    720,
    [380, 24, 2, 3, 12, 4, 190, 3],
    22_888,
    [heroExp(20_000_000), item(30_003, 1), gear(2052), item(10_012, 10), item(20_018, 100)],
  ],
  [
    1000,
    [420, 26, 2, 3, 13, 5, 210, 3],
    25_888,
    [gold(40_000_000), item(30_003, 1), gear(3052), item(10_012, 10), item(20_019, 150)],
  ],
  [
    1400,
    [460, 28, 2, 3, 14, 5, 230, 3],
    31_888,
    [heroExp(20_000_000), item(30_003, 1), item(40_004, 100), item(10_012, 10), item(20_020, 150)],
  ],
  [
    2000,
    [500, 30, 2, 3, 15, 5, 250, 3],
    34_888,
    [gold(30_000_000), item(30_003, 1), item(40_004, 100), item(10_012, 20), item(20_017, 200)],
  ],
  [
    3200,
    [550, 32, 2, 3, 16, 6, 275, 3],
    40_888,
    [heroExp(20_000_000), item(30_003, 1), item(40_006, 100), item(10_012, 20), item(20_018, 200)],
  ],
  [
    5000,
    [600, 34, 2, 3, 17, 6, 300, 3],
    46_888,
    [gold(45_000_000), item(30_003, 1), item(40_006, 100), item(10_012, 30), item(20_019, 300)],
  ],
  [
    7400,
    [700, 36, 2, 3, 18, 6, 350, 3],
    52_888,
    [heroExp(30_000_000), item(30_003, 1), item(40_006, 100), item(10_012, 30), item(20_020, 300)],
  ],
  [
    12_000,
    [800, 38, 2, 3, 19, 7, 400, 3],
    58_888,
    [gold(60_000_000), item(30_003, 1), item(40_006, 100), item(10_012, 40), item(20_030, 400)],
  ],
];
