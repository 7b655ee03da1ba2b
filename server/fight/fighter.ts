import type { AttributeSet } from '@/hero/attributes/attribute-set';
import { isFlatAttribute } from '@/hero/attributes/attribute-table';
import type { HeroCfg } from '@/hero/tables/hero-config';
import {
  Attribute,
  BattleParty,
  type BattleRoleType,
  EffectType,
  type LineupPos,
  SkillCondType,
  SkillSelectorType,
  ValueDeltaType,
} from '@/proto-enums';
import type { SkillCond, SkillEffect } from '@/skills/effect-nodes';
import type { Buff } from './buffs';

/** What a fight needs of a fighter, made from a hero, a character or a mob. */
export interface FighterPlan {
  type: BattleRoleType;
  cfg: HeroCfg;
  level: number;
  pos: LineupPos;
  attrs: AttributeSet;
  /** Skills whose effects work, the basic attack included. */
  skillIds: readonly number[];
  playerId?: string;
  heroId?: string;
  npcId?: number;
  battleScale?: number;
  /** Where the last fight left the fighter; full health and the usual energy otherwise. */
  health?: number;
  energy?: number;
}

export const MAX_ENERGY = 100;

export class Fighter {
  readonly maxHealth: number;
  readonly initHealth: number;
  readonly initEnergy: number;
  /** The health that is left; below 0 after a blow that was more than enough. */
  health: number;
  energy: number;
  turn = 0;
  buffs: readonly Buff[] = [];
  /** Buffs on others that have moved some of their attributes here. */
  attrGains: readonly Buff[] = [];
  statDmg = 0;
  statHeal = 0;
  /** How often each condition that counts has been asked. */
  readonly condChecks = new Map<object, { round: number; times: number }>();
  /** What the skills that work by themselves hold. */
  passives: readonly SkillEffect[] = [];
  private readonly base: ReadonlyMap<Attribute, number>;

  constructor(
    readonly id: number,
    readonly party: BattleParty,
    readonly plan: FighterPlan,
  ) {
    this.base = new Map(plan.attrs.getFinalList().map(({ attr, value }) => [attr, value]));
    this.maxHealth = Math.max(1, Math.round(this.base.get(Attribute.health) ?? 1));
    this.health = this.initHealth = Math.min(plan.health ?? this.maxHealth, this.maxHealth);
    this.energy = this.initEnergy = Math.min(
      plan.energy ?? this.base.get(Attribute.initEnergy) ?? 0,
      MAX_ENERGY,
    );
  }

  get alive() {
    return this.health > 0;
  }

  get front() {
    return this.plan.pos < 2;
  }

  /** Effects of the buffs and skills, each with the buff that brings it. */
  *activeEffects(): Generator<readonly [effect: SkillEffect, buff?: Buff]> {
    for (const effect of this.passives) yield [effect];
    for (const buff of this.buffs) for (const effect of buff.cfg.effects ?? []) yield [effect, buff];
  }

  /** Whether an effect of the kind holds the fighter, a lock for instance. */
  hasEffect(type: EffectType) {
    for (const [effect] of this.activeEffects()) if (effect.type === type) return true;
    return false;
  }

  /**
   * An attribute with all that changes it now. Conditions of what changes it are left to the caller, who
   * knows the blow at hand.
   */
  attr(attr: Attribute, isCondMet: (cond: SkillCond) => boolean = () => false) {
    let added = 0;
    let share = 0;
    let factor = 1;
    const count = (effects: Iterable<SkillEffect>) => {
      for (const effect of effects) {
        if (effect.type === EffectType.ternary && changesAttrs(effect) && !isTargetCond(effect.cond))
          count(isCondMet(effect.cond) ? effect.effects : (effect.others ?? []));
        if (effect.type !== EffectType.attr || effect.delta.attr !== attr) continue;
        const { type, value } = effect.delta;
        if (type === ValueDeltaType.bonus) share += value;
        else if (type === ValueDeltaType.scale) factor *= value;
        else added += value;
      }
    };
    // Lasting attributes of skills are in the base already.
    count(this.passives.filter(({ type }) => type === EffectType.ternary));
    for (const buff of this.buffs) count(buff.attrEffects);
    for (const { moved } of this.buffs) if (moved?.attr === attr) added -= moved.points;
    for (const { moved } of this.attrGains) if (moved?.attr === attr) added += moved.points;
    const base = this.base.get(attr) ?? 0;
    return isFlatAttribute(attr) ? base * factor * (1 + share) + added : (base + share + added) * factor;
  }

  /** What a fighter's own state adds to blows and healing that it receives: "takes 20 % more damage". */
  attrAsTarget(attr: Attribute, isCondMet: (cond: SkillCond) => boolean) {
    let sum = 0;
    for (const [effect] of this.activeEffects()) {
      if (effect.type !== EffectType.ternary || !isTargetCond(effect.cond) || !isCondMet(effect.cond))
        continue;
      for (const change of effect.effects)
        if (change.type === EffectType.attr && change.delta.attr === attr) sum += change.delta.value;
    }
    return sum;
  }
}

const changesAttrs = ({ effects, others = [] }: { effects: SkillEffect[]; others?: SkillEffect[] }) =>
  [...effects, ...others].some(({ type }) => type === EffectType.attr);

/** "When the holder is the target": such a change belongs to the other side's blow. */
const isTargetCond = (cond: SkillCond): boolean =>
  cond.type === SkillCondType.and
    ? cond.conds.some(isTargetCond)
    : cond.type === SkillCondType.role &&
      cond.ref.type === SkillSelectorType.target &&
      cond.selector.type === SkillSelectorType.subject;
