/*
 * Lists the prizes of the six wheels and turns them into a map from prize id to a function that
 * builds the prize. Small helpers create the chance groups for gold, experience, gear, trinkets
 * and shards. The position of a wheel and of a prize determines the id, so inserting or moving an
 * entry changes what existing ids give. The loot table adds the map to its own rows.
 */
import {
  type Cmd,
  cmdAddGearChance,
  cmdAddItem,
  cmdAddItemChance,
  cmdAddTrinketChance,
  cmdChanceGroup,
  cmdGoldChance,
  cmdHeroExpChance,
} from '@/rules/commands';

/**
 * Assigned by position, from the smallest amount to the largest. With a sum of 100 they read as
 * percentages: `gold(10_000, 20_000, 30_000)` gives 30_000 in 5 percent of the cases. A fourth
 * amount would have no weight.
 */
const WEIGHTS = [55, 40, 5];
const gold = (...amounts: number[]) =>
  cmdChanceGroup(...amounts.map((amount, index) => cmdGoldChance(amount, WEIGHTS[index]!)));
const heroExp = (...amounts: number[]) =>
  cmdChanceGroup(...amounts.map((amount, index) => cmdHeroExpChance(amount, WEIGHTS[index]!)));
const malachite = (...counts: number[]) =>
  cmdChanceGroup(...counts.map((count, index) => cmdAddItemChance(10_006, count, WEIGHTS[index]!)));

/** A random weapon, ring, helmet or armor. */
const gear = (suffix: number) =>
  cmdChanceGroup(...[1, 2, 3, 4].map((slot) => cmdAddGearChance(slot * 1000 + suffix, 1)));
/**
 * Ten kinds at level 1, all equally likely. For quality 2, the ids run from 200_101 to 201_001.
 */
const trinket = (quality: number) =>
  cmdChanceGroup(
    ...Array.from({ length: 10 }, (_, index) =>
      cmdAddTrinketChance(quality * 100_000 + (index + 1) * 100 + 1, 1, 1),
    ),
  );
/**
 * Returns plain entries instead of a group, so lists with different weights can be joined. The
 * last premium prize does this: 25 older heroes with weight 3 and 4 newer ones with weight 1 add
 * up to 79.
 */
const shards = (count: number, weight: number, ...ids: number[]) =>
  ids.map((id) => cmdAddItemChance(id, count, weight));
/**
 * A function, so each wheel gets a command object of its own.
 */
const topHero = () => cmdChanceGroup(...shards(50, 1, 240_305, 350_405, 140_305, 410_505));

/** On the premium wheel, shards of these heroes are three times as likely as shards of newer heroes. */
const OLDER_HEROES = [
  110_705, 110_805, 120_305, 130_405, 140_305, 150_305, 210_405, 220_405, 220_505, 230_305, 240_305, 250_605,
  250_705, 310_705, 310_805, 320_505, 340_205, 350_305, 350_405, 410_505, 410_605, 420_105, 440_405, 450_405,
  450_505,
];

/** Eight prizes for each wheel. The last wheel is the premium wheel. */
const WHEELS: readonly (() => readonly Cmd[])[] = [
  () => [
    gold(10_000, 20_000, 30_000),
    heroExp(4000, 8000, 24_000),
    malachite(20, 30, 40),
    cmdAddItem(10_005, 15),
    gear(32),
    gear(41),
    cmdAddItem(20_003, 30),
    cmdChanceGroup(...shards(30, 1, 520_304, 610_104)),
  ],
  () => [
    gold(30_000, 60_000, 90_000),
    heroExp(10_000, 20_000, 60_000),
    malachite(20, 30, 40),
    cmdAddItem(10_005, 30),
    gear(32),
    gear(41),
    cmdAddItem(20_003, 35),
    topHero(),
  ],
  () => [
    gold(80_000, 160_000, 240_000),
    heroExp(30_000, 60_000, 90_000),
    malachite(20, 30, 40),
    trinket(1),
    gear(41),
    gear(42),
    cmdAddItem(20_003, 40),
    topHero(),
  ],
  () => [
    gold(100_000, 200_000, 300_000),
    heroExp(50_000, 100_000, 150_000),
    malachite(40, 60, 80),
    trinket(2),
    gear(42),
    gear(43),
    cmdAddItem(20_003, 45),
    topHero(),
  ],
  () => [
    gold(125_000, 250_000, 375_000),
    heroExp(50_000, 100_000, 150_000),
    malachite(40, 60, 80),
    trinket(3),
    gear(43),
    gear(44),
    cmdAddItem(20_003, 60),
    topHero(),
  ],
  () => [
    cmdAddItem(10_011),
    cmdAddItem(40_004, 20),
    cmdAddItem(10_012),
    cmdChanceGroup(...shards(30, 1, 20_008, 20_009)),
    cmdAddItem(40_005, 10),
    cmdChanceGroup(
      ...[40, 30, 20, 10].map((weight, index) => cmdGoldChance(1_200_000 + index * 300_000, weight)),
    ),
    cmdAddItem(10_006, 750),
    cmdChanceGroup(...shards(50, 3, ...OLDER_HEROES), ...shards(50, 1, 140_405, 310_905, 430_605, 220_605)),
  ],
];

/**
 * Each wheel must have exactly this many prizes. The ids are generated from this number without
 * looking into the wheels, so a missing prize would only show up as undefined when its function
 * runs, and a ninth would get no id. A prize function builds the whole wheel and returns one
 * element of it.
 */
const PRIZES_PER_WHEEL = 8;
/** By id. For example, 101203 is the third prize of the second wheel. */
export const WHEEL_PRIZES: Readonly<Record<number, () => Cmd>> = Object.fromEntries(
  WHEELS.flatMap((prizes, wheel) =>
    Array.from({ length: PRIZES_PER_WHEEL }, (_, prize) => [
      101_101 + wheel * 100 + prize,
      () => prizes()[prize]!,
    ]),
  ),
);
