import { Attribute, EffectType, SkillSelectorType, SkillType, SkillValueType } from '@/proto-enums';
import { scaleDelta } from '@/rules/value-delta';
import type { BuffCfg, SkillEffect, SkillEffectCfg, SkillSelector, SkillValue } from './effect-nodes';
import { skillKindOf } from './skill-ids';
import { SkillDisplayTable } from './tables/skill-display-table';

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
  private readonly config = new SkillDisplayTable();

  get keys() {
    return this.config.keys;
  }

  exists(id: number) {
    return this.config.contains(id);
  }

  cfg(id: number) {
    return this.config.cfg(id);
  }

  effectCfg(id: number): SkillEffectCfg {
    const type = skillKindOf(id);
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
