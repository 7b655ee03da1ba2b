import { EffectType, SkillType } from '@/proto-enums';
import { AnimSet } from './anim-set';
import type { BuffTypeCfg } from './tables/buff-type-table';

export interface SkillCfg {
  id: number;
  type: SkillType;
  /** How it looks; none for skills that only work by themselves. */
  animSet: AnimSet | null;
}

export interface BuffCfg extends BuffTypeCfg {
  id: number;
  /** Rounds. */
  turn: number;
}

/** One numbered node of a skill's effects. */
export interface SkillEffect {
  id: number;
  type: EffectType;
  /** The animation of the skill aims at the roles that it reaches. */
  anim?: boolean;
  direct?: boolean;
  cfg?: BuffCfg;
}

const skillTypeOf = (id: number) => {
  if (id < 20_000) return SkillType.artifact;
  if (id < 100_000) return SkillType.basic;
  return Math.floor((id % 100) / 10) === 1 ? SkillType.active : SkillType.passive;
};

const BASIC_SETS = [
  AnimSet.skillMeleeCrash,
  AnimSet.skillMeleeFireSlash,
  AnimSet.skillRangedGoldArrow,
  AnimSet.skillRangedIceOrb,
  AnimSet.skillRayLightning,
  AnimSet.skillMeleeGoldSmash1,
  AnimSet.skillRangedGreenArrow1,
  AnimSet.skillRangedPurpleFire1,
];
const ACTIVE_SETS = [
  AnimSet.skillFallFireRain,
  AnimSet.skillExplosiveGoldPillar2,
  AnimSet.skillExplosiveScytheBlade,
  AnimSet.skillFallIceArrowRain,
  AnimSet.skillRayPurpleThunder1,
  AnimSet.skillExplosiveLavaBurst,
  AnimSet.skillMeleeGreenCross,
  AnimSet.skillRangedPhoenixBurst,
];

/** The one way to the definitions of skills. So far every skill is a plain blow: an act and its damage. */
export class SkillService {
  cfg(id: number): SkillCfg {
    const type = skillTypeOf(id);
    const sets = type === SkillType.basic ? BASIC_SETS : ACTIVE_SETS;
    const order = type === SkillType.basic ? id : Math.floor(id / 100);
    return { id, type, animSet: type === SkillType.passive ? null : sets[order % sets.length]! };
  }

  effectCfg(id: number) {
    const flatten: SkillEffect[] = [
      { id: id * 100 + 1, type: EffectType.act },
      { id: id * 100 + 2, type: EffectType.damage, anim: true, direct: true },
    ];
    return { id, flatten };
  }

  findEffect(effectId: number): SkillEffect | undefined {
    return this.effectCfg(Math.floor(effectId / 100)).flatten.find(({ id }) => id === effectId);
  }

  findBuff(buffId: number): BuffCfg {
    const cfg = this.findEffect(buffId)?.cfg;
    if (!cfg) throw new Error(`Effect ${buffId} is not a buff`);
    return cfg;
  }
}
