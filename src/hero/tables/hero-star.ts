/*
 * Builds a row per star, from 1 to `GAME_LIMITS.hero.maxStar`, with a level range and attribute
 * bonuses. A shared curve gives the highest level of a star, and a row starts where the star below
 * ends, so the ranges leave no gap.
 */
import { ConfigTable } from '@/core/config-table';
import { AttrSource } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { stagedValue } from '@/rules/growth-stages';
import {
  type AttrDelta,
  attackBonus,
  defenseBonus,
  healthBonus,
  speedBonus,
  withSource,
} from '../attributes/attr-delta';

/**
 * Each stage sets the gain per star from its index on. Star 6 reaches 30 + 10 + 20 + 20 + 20 + 45
 * = 145.
 */
const maxLevel = (star: number) =>
  star > 12
    ? GAME_LIMITS.hero.maxLevel
    : stagedValue(
        30,
        [
          [0, 10],
          [2, 20],
          [5, 45],
          [6, 20],
          [9, 50],
          [10, 15],
        ],
        star - 1,
      );

interface HeroStarRow {
  star: number;
  minLevel: number;
  maxLevel: number;
  attrs: readonly AttrDelta[];
}

/** Level limits and attribute bonuses of each star, the same for all heroes. */
export class HeroStarConfig extends ConfigTable<number, HeroStarRow> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.hero.maxStar }, (_, index) => index + 1);
  }

  protected createConfig(star: number): HeroStarRow {
    return {
      star,
      minLevel: star > 1 ? maxLevel(star - 1) : 1,
      maxLevel: maxLevel(star),
      attrs: withSource(AttrSource.star, [
        attackBonus((15 * star) / 100),
        defenseBonus(1),
        healthBonus((5 + 2 * star) / 10),
        speedBonus(star > 5 ? 1.6 : (10 + star) / 10),
      ]),
    };
  }
}
