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

export interface FighterSetup {
  type: BattleRoleType;
  cfg: HeroCfg;
  level: number;
  pos: LineupPos;
  attrs: AttributeSet;
  /** Unlocked skills, including the basic attack. */
  skillIds: readonly number[];
  playerId?: string;
  heroId?: string;
  npcId?: number;
  battleScale?: number;
  /** Remaining health and energy after a previous battle. Default: full health and the fighter's initial energy. */
  health?: number;
  energy?: number;
}

export const MAX_ENERGY = 100;

export class Fighter {
  readonly maxHealth: number;
  readonly initHealth: number;
  readonly initEnergy: number;
  /** Can be below 0 after the last hit. */
  health: number;
  energy: number;
  turn = 0;
  buffs: readonly Buff[] = [];
  /** Buffs that move attribute points from other fighters to this one. */
  attrGains: readonly Buff[] = [];
  statDmg = 0;
  statHeal = 0;
  /** How often each condition has been checked, and the round of its last check. See `Fight.countCheck`. */
  readonly condChecks = new Map<object, { round: number; times: number }>();
  passives: readonly SkillEffect[] = [];
  private readonly base: ReadonlyMap<Attribute, number>;

  constructor(
    readonly id: number,
    readonly party: BattleParty,
    readonly setup: FighterSetup,
  ) {
    this.base = new Map(setup.attrs.getFinalList().map(({ attr, value }) => [attr, value]));
    this.maxHealth = Math.max(1, Math.round(this.base.get(Attribute.health) ?? 1));
    this.health = this.initHealth = Math.min(setup.health ?? this.maxHealth, this.maxHealth);
    this.energy = this.initEnergy = Math.min(
      setup.energy ?? this.base.get(Attribute.initEnergy) ?? 0,
      MAX_ENERGY,
    );
  }

  get alive() {
    return this.health > 0;
  }

  get front() {
    return this.setup.pos < 2;
  }

  *activeEffects(): Generator<readonly [effect: SkillEffect, buff?: Buff]> {
    for (const effect of this.passives) yield [effect];
    for (const buff of this.buffs) for (const effect of buff.cfg.effects ?? []) yield [effect, buff];
  }

  hasEffect(type: EffectType) {
    for (const [effect] of this.activeEffects()) if (effect.type === type) return true;
    return false;
  }

  /** `isCondMet` checks the condition of bonuses such as "20 % more damage to burning enemies". */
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
    // `base` already includes the passive skills, except for their conditional attributes (`ternary`).
    count(this.passives.filter(({ type }) => type === EffectType.ternary));
    for (const buff of this.buffs) count(buff.attrEffects);
    for (const { moved } of this.buffs) if (moved?.attr === attr) added -= moved.points;
    for (const { moved } of this.attrGains) if (moved?.attr === attr) added += moved.points;
    const base = this.base.get(attr) ?? 0;
    return isFlatAttribute(attr) ? base * factor * (1 + share) + added : (base + share + added) * factor;
  }

  /** Bonus to the damage or healing that the fighter receives, e.g. from "takes 20 % more damage". */
  receivedBonus(attr: Attribute, isCondMet: (cond: SkillCond) => boolean) {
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

/** Whether the condition can only be met while the fighter is being attacked or healed. */
const isTargetCond = (cond: SkillCond): boolean =>
  cond.type === SkillCondType.and
    ? cond.conds.some(isTargetCond)
    : cond.type === SkillCondType.role &&
      cond.ref.type === SkillSelectorType.target &&
      cond.selector.type === SkillSelectorType.subject;
