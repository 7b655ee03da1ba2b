import { Attribute, EffectType, SkillSelectorType, SkillType, SkillValueType } from '@/proto-enums';
import { scaleDelta } from '@/rules/value-delta';
import { AnimSet } from './anim-set';
import type { BuffCfg, SkillEffect, SkillEffectCfg, SkillSelector, SkillValue } from './effect-nodes';

export interface SkillCfg {
  id: number;
  type: SkillType;
  /** How it looks; none for skills that only work by themselves. */
  animSet: AnimSet | null;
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

const node = (type: SkillSelectorType.actor | SkillSelectorType.subject | SkillSelectorType.target) => ({
  type,
});
const { actor, subject, target } = SkillSelectorType;
const read = (attr: Attribute, from: typeof actor | typeof target, share?: number): SkillValue => ({
  type: SkillValueType.select,
  attr,
  ref: node(from),
  delta: share === undefined ? null : scaleDelta(share),
});
const DAMAGE_GETTERS = [
  read(Attribute.damage, actor),
  read(Attribute.defense, target),
  read(Attribute.defBreak, actor),
  read(Attribute.crit, actor),
  read(Attribute.critResist, target),
  read(Attribute.dmgCrit, actor),
  read(Attribute.expertise, actor),
  read(Attribute.block, target),
];

/** A plain blow at the foremost enemies. */
function plainBlow(id: number, enemies: number, share: number): SkillEffectCfg {
  const damage: SkillEffect = {
    id: id * 100 + 2,
    type: EffectType.damage,
    anim: true,
    direct: true,
    request: {
      actor: node(actor),
      getters: [...DAMAGE_GETTERS, read(Attribute.attack, actor, share)],
      target: node(target),
      valueLimit: null,
    },
  };
  const selectors: SkillSelector[] = [
    { type: SkillSelectorType.enemy, ref: node(subject) },
    { type: SkillSelectorType.alive },
    { type: enemies > 1 ? SkillSelectorType.sortRand : SkillSelectorType.sortPos, asc: true },
    { type: SkillSelectorType.limit, limit: enemies },
  ];
  const act: SkillEffect = {
    id: id * 100 + 1,
    type: EffectType.act,
    actor: node(subject),
    target: { type: SkillSelectorType.and, selectors },
    effects: [damage],
  };
  return { id, args: [enemies, share], effects: [act], flatten: [act, damage] };
}

/** The one way to the definitions of skills. So far every skill is a plain blow, and passive ones do nothing. */
export class SkillService {
  cfg(id: number): SkillCfg {
    const type = skillTypeOf(id);
    const sets = type === SkillType.basic ? BASIC_SETS : ACTIVE_SETS;
    const order = type === SkillType.basic ? id : Math.floor(id / 100);
    return { id, type, animSet: type === SkillType.passive ? null : sets[order % sets.length]! };
  }

  effectCfg(id: number): SkillEffectCfg {
    const type = skillTypeOf(id);
    if (type === SkillType.passive) return { id, args: [], effects: [], flatten: [] };
    return type === SkillType.basic ? plainBlow(id, 1, 1) : plainBlow(id, 3, 1.5);
  }

  findEffect(effectId: number): SkillEffect | undefined {
    return this.effectCfg(Math.floor(effectId / 100)).flatten.find(
      (effect) =>
        effect.id === effectId || (effect.type === EffectType.addBuff && effect.cfg.id === effectId),
    );
  }

  findBuff(buffId: number): BuffCfg {
    const effect = this.findEffect(buffId);
    if (effect?.type !== EffectType.addBuff) throw new Error(`Effect ${buffId} is not a buff`);
    return effect.cfg;
  }
}
