/*
 * Calculates the attributes, skills and costs of artifacts from formulas instead of reading them
 * from a table. The two config classes create one row for each pair of artifact and level or tier,
 * and a row holds the cost of the step that follows it. The refund of a reset adds up the same
 * ingot formulas, so a changed cost also changes the refund.
 */
import { PairTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type Cmd, cmdAddItem, cmdDelItem, cmdGold } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';
import { type AttrDelta, attackFlat, healthFlat } from '../../attributes/attr-delta';
import { ArtifactConfig } from './artifact-table';

const SILVER_INGOT = 10_018;
const GOLD_INGOT = 10_019;
const { levelStage1, levelStage2, maxLevel, maxTier, tierStage2 } = GAME_LIMITS.artifact;

/** By artifact id: 0.05 means 5 % more health and 5 % less attack. */
const HEALTH_BIAS: Readonly<Record<number, number>> = { 1: 0.05, 2: -0.05, 3: 0.1, 4: 0, 5: -0.1 };

/** Combines the formulas for three ranges of levels. `above` counts from the start of the range. */
const byStage =
  (first: (level: number) => number, second: (above: number) => number, third: (above: number) => number) =>
  (level: number) => {
    // The last level of a range still belongs to it, so `above` starts at 1: level 31 is the first
    // one of the second range.
    if (level <= levelStage1) return first(level);
    return level <= levelStage2 ? second(level - levelStage1) : third(level - levelStage2);
  };

/**
 * The ranges join without a jump: 293 + 523 × 30 = 15 983 is also the start of the second range,
 * and level 31 gives 15 983 + 2161 = 18 144.
 */
const healthAt = byStage(
  (level) => 293 + 523 * level,
  (above) => 15_983 + 2161 * above,
  (above) => 167_253 + 6337 * above,
);
const attackAt = byStage(
  (level) => 11 + 17 * level,
  (above) => 521 + 71 * above,
  (above) => 5491 + 211 * above,
);
/**
 * The silver ingots from `level` to the next one. Level 101 is one above the second range: 2081 +
 * 100 + 1 + 31 = 2213.
 */
const silverAt = byStage(
  (level) => 31 + 17 * level,
  (above) => 541 + 22 * above,
  (above) => 2081 + levelStage2 + above + 31 * above ** 2,
);
const levelGoldAt = byStage(
  (level) => 16_001 + 23_003 * level,
  (above) => 706_091 + 30_011 * above,
  (above) => 2_806_861 + levelStage2 + above + 12_007 * above ** 2,
);

/** The cost from `tier - 1` to `tier`. */
const tierCost = (
  tier: number,
  [start, step, rise]: CostFormula,
  [base, growth]: readonly [number, number],
) =>
  tier < tierStage2
    ? start + step * (tier - 1) + rise * (tier - 1) * (tier - 2)
    : base + tier + growth * (tier - tierStage2) * (tier - tierStage2 - 1);
/**
 * The numbers of the first tier range. With 73, 67 and 7, tier 1 costs 73 and tier 2 costs 73 + 67
 * = 140; `rise` has an effect from tier 3 on.
 */
type CostFormula = readonly [start: number, step: number, rise: number];
const tierGold = (tier: number) => tierCost(tier, [200_000, 179_897, 1009], [2_289_857, 103_001]);
const tierIngots = (tier: number) => tierCost(tier, [73, 67, 7], [1580, 71]);

interface Step {
  /** Cost of the next level or tier. Empty at the highest one. */
  cost: readonly Cmd[];
}

interface ArtifactLevelRow extends Step {
  level: number;
  attrs: readonly AttrDelta[];
}

interface ArtifactTierRow extends Step {
  tier: number;
  /** The artifact level that the next tier requires. */
  level: number;
  skillId: number;
}

export class ArtifactLevelConfig extends PairTable<ArtifactLevelRow> {
  protected readonly firsts = resolve(ArtifactConfig).keys;
  protected readonly seconds = Array.from({ length: maxLevel }, (_, index) => index + 1);

  protected createRow(artifactId: number, level: number): ArtifactLevelRow {
    // Each artifact in `ArtifactConfig` needs an entry in `HEALTH_BIAS`. Without one, both
    // attributes become NaN.
    const bias = HEALTH_BIAS[artifactId]!;
    // Attributes are rounded down after the bias. Artifact 1 at level 1 has floor(816 × 1.05) =
    // 856 health and floor(28 × 0.95) = 26 attack.
    return {
      level,
      attrs: [
        healthFlat(Math.floor(healthAt(level) * (1 + bias))),
        attackFlat(Math.floor(attackAt(level) * (1 - bias))),
      ],
      cost: level < maxLevel ? [cmdGold(-levelGoldAt(level)), cmdDelItem(SILVER_INGOT, silverAt(level))] : [],
    };
  }
}

export class ArtifactTierConfig extends PairTable<ArtifactTierRow> {
  protected readonly firsts = resolve(ArtifactConfig).keys;
  /**
   * Tiers start at 0, so there is one more row than `maxTier`. Levels start at 1.
   */
  protected readonly seconds = Array.from({ length: maxTier + 1 }, (_, tier) => tier);

  protected createRow(artifactId: number, tier: number): ArtifactTierRow {
    // The tier formulas take the tier to be reached, hence `tier + 1` in the cost. The level
    // formulas take the current level.
    return {
      tier,
      level: 5 * tier + 5,
      // If only a newer client knows the tier, show the skill of the last known one.
      skillId: 10_000 + artifactId * 100 + Math.min(tier, maxTier),
      cost:
        tier < maxTier ? [cmdGold(-tierGold(tier + 1)), cmdDelItem(GOLD_INGOT, tierIngots(tier + 1))] : [],
    };
  }
}

/**
 * Adds the amounts for steps 1 to `count`; a count of 0 gives 0. Tier 2 has paid for tiers 1 and
 * 2, but level 31 has paid for 30 steps, so the reset passes `tier` and `level - 1`.
 */
const sum = (count: number, amountAt: (step: number) => number) =>
  Array.from({ length: count }, (_, index) => amountAt(index + 1)).reduce(
    (total, amount) => total + amount,
    0,
  );

/** Resetting an artifact refunds only the ingots. */
export const artifactResetGain = ({ level, tier }: { level: number; tier: number }): Cmd[] =>
  [cmdAddItem(GOLD_INGOT, sum(tier, tierIngots)), cmdAddItem(SILVER_INGOT, sum(level - 1, silverAt))].filter(
    ({ count }) => count,
  );
