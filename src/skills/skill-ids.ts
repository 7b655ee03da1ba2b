import { SkillType } from '@/proto-enums';

/**
 * The type of a skill follows from its id:
 * - artifacts: 10000 + artifact x 100 + tier
 * - basic attacks: 20001 to 99999
 * - heroes: base id x 100 + slot x 10 + level, where slot 1 is the active skill
 */
export function skillKindOf(id: number): SkillType {
  if (id < 20_000) return SkillType.artifact;
  if (id < 100_000) return SkillType.basic;
  return Math.floor((id % 100) / 10) === 1 ? SkillType.active : SkillType.passive;
}

export const skillIdWithoutLevel = (id: number) => Math.floor(id / 10);

export const ARTIFACT_NUMBERS = [1, 2, 3, 4, 5];
export const ARTIFACT_TIERS = Array.from({ length: 31 }, (_, tier) => tier);
export const artifactSkillId = (artifact: number, tier: number) => 10_000 + artifact * 100 + tier;

/** Effects and buffs of a skill share one numbering, which starts at 1. */
export const effectIdOf = (skillId: number, n: number) => skillId * 100 + n;
export const splitEffectId = (effectId: number) => [Math.floor(effectId / 100), effectId % 100] as const;
