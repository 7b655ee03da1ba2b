/*
 * Derives the kind, energy, icon name and animation set of a skill from its id. `createKeys` fixes
 * which ids exist: artifact skills for each number and tier, consecutively numbered basic attacks,
 * and hero skills. `createConfig` rejects other ids, finds the kind first and passes it to
 * `iconOf` and `animOf`, which both branch on it.
 */
import { ConfigTable } from '@/core/config-table';
import { heroSkillIds } from '@/hero/tables/hero-config';
import { SkillType } from '@/proto-enums';
import { AnimSet } from '../anim-set';
import { HERO_SKILLS } from '../heroes';
import {
  ARTIFACT_NUMBERS,
  ARTIFACT_TIERS,
  artifactSkillId,
  skillKindOf,
  skillIdWithoutLevel,
} from '../skill-ids';
import { BASIC_ATTACK_ANIMS } from './basic-attack-anims';

export interface SkillCfg {
  id: number;
  type: SkillType;
  /** The energy that the skill needs. */
  energy: number;
  icon: string;
  /** Null for passive skills. */
  animSet: AnimSet | null;
}

/** The training dummies of all factions share the icons of the first one. */
const FIRST_PUPPET = 1100;
const isPuppet = (baseId: number) => baseId % 1000 === 100;

function iconOf(id: number, type: SkillType) {
  // The artifact number is added without padding: 10_130 gives 101 % 100 = 1, hence `skill-1001`.
  if (type === SkillType.artifact) return `skill-100${Math.floor(id / 100) % 100}`;
  if (type === SkillType.basic) return 'skill-basic';
  const baseId = Math.floor(id / 100);
  // For a dummy, only the base id changes, while slot and level stay: 210_011 has base 2100 and
  // becomes 210_011 + (1100 - 2100) * 100 = 110_011.
  return `skill-${skillIdWithoutLevel(isPuppet(baseId) ? id + (FIRST_PUPPET - baseId) * 100 : id)}`;
}

function animOf(id: number, type: SkillType) {
  if (type === SkillType.artifact) return AnimSet.skillRangedThunderOrb2;
  if (type === SkillType.basic) return BASIC_ATTACK_ANIMS[id - FIRST_BASIC_ATTACK]!;
  return type === SkillType.active
    ? HERO_SKILLS[isPuppet(Math.floor(id / 100)) ? FIRST_PUPPET : Math.floor(id / 100)]![0]
    : null;
}

/**
 * Basic attack ids are this number plus an index in `BASIC_ATTACK_ANIMS`. `animOf` subtracts it
 * again, so the order of that list decides which id gets which animation.
 */
const FIRST_BASIC_ATTACK = 20_001;

export class SkillDisplayTable extends ConfigTable<number, SkillCfg> {
  protected createKeys() {
    return [
      ...ARTIFACT_NUMBERS.flatMap((artifact) =>
        ARTIFACT_TIERS.map((tier) => artifactSkillId(artifact, tier)),
      ),
      ...BASIC_ATTACK_ANIMS.map((_, index) => FIRST_BASIC_ATTACK + index),
      ...heroSkillIds(),
    ];
  }

  protected createConfig(id: number): SkillCfg {
    if (!this.contains(id)) throw new Error(`There is no skill ${id}`);
    const type = skillKindOf(id);
    const energy = type === SkillType.artifact || type === SkillType.active ? 100 : 0;
    return { id, type, energy, icon: iconOf(id, type), animSet: animOf(id, type) };
  }
}
