/*
 * Calculates what each hero level costs in hero EXP and gold. `createConfig` picks the price band
 * of the level, adds the band's step for each level above its start, and derives the refund
 * commands from the cost.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdGold, cmdHeroExp, revertCmds } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

/** From level `from` on, a level costs `heroExp + heroExpStep * (level - from)` hero EXP. Gold works the same way. */
const LEVEL_PRICES: readonly (readonly [
  from: number,
  heroExp: number,
  heroExpStep: number,
  gold: number,
  goldStep: number,
])[] = [
  [1, 17, 16, 72, 70],
  [21, 553, 232, 1822, 420],
  [51, 9865, 2584, 17_592, 3590],
  [101, 141_934, 5453, 197_876, 4374],
  [201, 688_082, 6301, 634_670, 3768],
  [256, 1_050_000, 0, 850_000, 0],
  [257, 1_100_000, 100_000, 900_000, 100_000],
  [271, 2_500_000, 150_000, 2_300_000, 150_000],
  [286, 4_800_000, 200_000, 4_600_000, 200_000],
];

interface HeroLevelCost {
  /**
   * The level that the hero leaves by paying `cost`.
   */
  level: number;
  /** Cost of the next level. */
  cost: readonly Cmd[];
  revert: readonly Cmd[];
}

export class HeroLevelCostConfig extends ConfigTable<number, HeroLevelCost> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.hero.maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(level: number): HeroLevelCost {
    // The highest level has a row too, but nothing to pay or refund.
    if (level >= GAME_LIMITS.hero.maxLevel) return { level, cost: [], revert: [] };
    // `findLast` needs the bands in ascending order. Level 25 falls into the band from 21, so it
    // costs 553 + 232 * 4 = 1481 hero EXP and 1822 + 420 * 4 = 3502 gold.
    const [from, heroExp, heroExpStep, gold, goldStep] = LEVEL_PRICES.findLast((row) => row[0] <= level)!;
    const steps = level - from;
    const cost = [cmdHeroExp(-(heroExp + heroExpStep * steps)), cmdGold(-(gold + goldStep * steps))];
    return { level, cost, revert: revertCmds(cost) };
  }
}
