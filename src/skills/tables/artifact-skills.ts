/*
 * Defines the five artifact skills, each as a function from tier to values and a builder that
 * turns these values into effects. In each skill, the first effect hits random enemies and the
 * second helps random allies. Most values grow with the tier, either in three stages or in a
 * straight line, while chances and round counts stay fixed. The values reach the builder by
 * position, so both lists must change together.
 */
import { GAME_LIMITS } from '@/rules/game-limits';
import {
  actEffect,
  addAtk,
  addDef,
  addDmg,
  addDmgBleed,
  bleed,
  decDef,
  decSpeedFlat,
  energyEffect,
  maxHpHeal,
  randomAllies,
  randomEnemies,
  selectSubject,
  silence,
  stun,
  trueDamage,
  withProb,
} from '../effects';
import type { SkillBuilder } from './skill-effect-table';

/**
 * The last tiers of the first and second stage. Both belong to the stage that they end, and the
 * third stage has no upper limit in these functions.
 */
const { tierStage1, tierStage2 } = GAME_LIMITS.artifact;
type Stages = readonly [number, number, number];

export const artifactStageValue = (tier: number, [first, second, third]: Stages) =>
  tier <= tierStage1 ? first : tier <= tierStage2 ? second : third;

/** Each tier of the first stage adds `first` to `base`, each tier of the second stage `second`, and so on. */
export function artifactGrowthValue(tier: number, base: number, [first, second, third]: Stages) {
  // Suppose the stages end at tiers 10 and 20. With base 400 and steps 1500, 4500 and 13,500, tier
  // 25 gives 400 + 15,000 + 45,000 + 67,500 = 127,900.
  let value = base;
  if (tier > 0) value += first * Math.min(tier, tierStage1);
  // Without the condition, a tier in the first stage would make the difference negative and lower
  // the value. The minimum stops this stage from growing once the third begins.
  if (tier > tierStage1) value += second * Math.min(tier - tierStage1, tierStage2 - tierStage1);
  if (tier > tierStage2) value += third * (tier - tierStage2);
  return value;
}

/** `args` returns the values of the skill for a tier. `build` creates the effects from these values. */
type ArtifactSkill = readonly [args: (tier: number) => number[], build: SkillBuilder];

/**
 * Used for enemies and allies alike, so both numbers rise at the same tiers.
 */
const count = (tier: number) => artifactStageValue(tier, [2, 3, 4]);
/**
 * Shared by artifacts 2 to 5. Artifact 1 has a smaller hit of its own, because it also deals bleed
 * damage.
 */
const damage = (tier: number) => artifactGrowthValue(tier, 400, [1500, 4500, 13_500]);
/**
 * A fraction, not a percentage: 0.1 at tier 0 and 0.25 at tier 30.
 */
const slowGrowth = (tier: number) => 0.1 + 0.005 * tier;

/** By artifact id. */
export const ARTIFACT_SKILLS: Readonly<Record<number, ArtifactSkill>> = {
  1: [
    (tier) => [
      count(tier),
      artifactGrowthValue(tier, 300, [1200, 3600, 10_800]),
      artifactGrowthValue(tier, 100, [400, 1200, 3600]),
      3,
      count(tier),
      0.03 + 0.03 * tier,
      2,
    ],
    (enemies, hit, bleeding, rounds, allies, bonus, bonusRounds) => [
      actEffect(randomEnemies(enemies), trueDamage(hit), bleed(rounds, trueDamage(bleeding))),
      actEffect(randomAllies(allies), addDmgBleed(bonusRounds, bonus)),
    ],
  ],
  2: [
    (tier) => [
      count(tier),
      damage(tier),
      0.08 + 0.005 * tier,
      Math.max(1, 2 * tier),
      3,
      count(tier),
      slowGrowth(tier),
      3,
    ],
    (enemies, hit, defense, speed, rounds, allies, attack, attackRounds) => [
      actEffect(
        randomEnemies(enemies),
        trueDamage(hit),
        decDef(rounds, defense),
        decSpeedFlat(rounds, speed),
      ),
      actEffect(randomAllies(allies), addAtk(attackRounds, attack)),
    ],
  ],
  3: [
    (tier) => [count(tier), damage(tier), count(tier), 0.36, slowGrowth(tier), slowGrowth(tier), 2],
    (enemies, hit, allies, healing, defense, attack, rounds) => [
      actEffect(randomEnemies(enemies), trueDamage(hit)),
      actEffect(
        randomAllies(allies),
        maxHpHeal(healing, 0, selectSubject()),
        addDef(rounds, defense),
        addAtk(rounds, attack),
      ),
    ],
  ],
  4: [
    (tier) => [count(tier), damage(tier), 0.6, 2, count(tier), artifactStageValue(tier, [10, 20, 30])],
    (enemies, hit, chance, rounds, allies, energy) => [
      actEffect(randomEnemies(enemies), trueDamage(hit), withProb(chance, silence(rounds))),
      actEffect(randomAllies(allies), energyEffect(energy)),
    ],
  ],
  5: [
    (tier) => [count(tier), damage(tier), 0.1, 2, count(tier), 0.9, 2],
    (enemies, hit, chance, rounds, allies, bonus, bonusRounds) => [
      actEffect(randomEnemies(enemies), trueDamage(hit), withProb(chance, stun(rounds))),
      actEffect(randomAllies(allies), addDmg(bonusRounds, bonus)),
    ],
  ],
};
