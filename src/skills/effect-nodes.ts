/**
 * The records that skills are built from. The server executes them in battles. The client uses them for texts, buffs
 * and attributes.
 */
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import type {
  Attribute,
  BuffClass,
  BuffType,
  ClassType,
  CompareOp,
  CounterType,
  EffectType as E,
  SkillCondType as C,
  SkillSelectorType as S,
  SkillValueType as V,
  TriggerTiming,
} from '@/proto-enums';
import type { ValueDelta } from '@/rules/value-delta';
import type { BuffTypeCfg } from './tables/buff-type-table';

/** In an `and`, each selector filters or sorts the result of the previous one. */
export type SkillSelector =
  | { type: S.and; selectors: readonly SkillSelector[] }
  | { type: S.actor | S.holder | S.source | S.subject | S.target }
  | { type: S.alive | S.sortRand }
  | { type: S.ally | S.enemy | S.others; ref: SkillSelector }
  /** If the row is empty and `fallback` is true, the other row is selected. */
  | { type: S.back | S.front; fallback: boolean }
  | { type: S.limit; limit: number }
  | { type: S.sortAttr; attr: Attribute; asc: boolean }
  | { type: S.sortBuffCnt; buffType: BuffType; asc: boolean }
  | { type: S.sortNear; ref: SkillSelector; asc: boolean }
  | { type: S.sortPos; asc: boolean };

/**
 * One input for the calculation of damage or healing. For example, the type `hpLost` with the attribute `damage` adds a
 * share of the lost health to the damage.
 */
export type SkillValue = { attr: Attribute } & (
  | { type: V.buffClassCnt; ref: SkillSelector; delta: ValueDelta; classes: readonly BuffClass[] }
  | { type: V.buffTypeCnt; ref: SkillSelector; delta: ValueDelta; types: readonly BuffType[] }
  | { type: V.constant | V.damage; delta: ValueDelta }
  | {
      type: V.energy | V.hpLost | V.hpMax | V.hpNow;
      ref: SkillSelector;
      delta: ValueDelta;
    }
  | { type: V.select; ref: SkillSelector; delta: ValueDelta | null }
);

/** How the damage or healing of a skill is calculated. */
export interface AmountFormula {
  actor: SkillSelector;
  /** The values from which the damage or healing is calculated. */
  getters: readonly SkillValue[];
  target: SkillSelector;
  valueLimit: SkillValue | null;
  artifact?: boolean;
}

interface Compare {
  op: CompareOp;
  target: number;
}

export type SkillCond = { skillId?: number; buffCfgId?: number } & (
  | { type: C.not; cond: SkillCond }
  | { type: C.and; conds: readonly SkillCond[] }
  | { type: C.basic | C.block | C.crit | C.active }
  | {
      type: C.alive | C.ally | C.dead | C.enemy | C.front;
      selector: SkillSelector;
    }
  | { type: C.buff; types: readonly BuffType[] }
  | { type: C.buffClass; classes: readonly BuffClass[] }
  | ({ type: C.buffCnt; types: readonly BuffType[]; selector: SkillSelector } & Compare)
  | ({ type: C.buffRound | C.index | C.round } & Compare)
  | { type: C.classType; classType: ClassType; selector: SkillSelector }
  | { type: C.cmpHp; left: SkillSelector; op: CompareOp; right: SkillSelector }
  | { type: C.hasBuff; types: readonly BuffType[]; selector: SkillSelector }
  | { type: C.hasEffect; types: readonly E[]; selector: SkillSelector }
  | ({ type: C.hasEnergy | C.hpPct; selector: SkillSelector } & Compare)
  | { type: C.prob; prob: number }
  | { type: C.role; selector: SkillSelector; ref: SkillSelector }
  | ({ type: C.trigCnt; selector: SkillSelector; perRound: boolean } & Compare)
);

/** A buff type with the values that a skill gives it, such as the duration. */
export interface BuffCfg extends BuffTypeCfg {
  /** Set by `flattenSkillEffects`. */
  id?: number;
  /** Duration, counted in turns of the holder. */
  turn: number;
  /** Whether the buff still has an effect after the death of its holder. */
  always: boolean;
  effects?: SkillEffect[];
  /**
   * How many of these buffs a fighter can have. If `byType` is true, buffs of the same type from other skills count,
   * too. `global` is unused.
   */
  limit?: { count: number; byType: boolean; global: boolean };
  request?: AmountFormula;
  selector?: SkillSelector;
  count?: number;
  factor?: number;
  dmgLimit?: number;
  /** The values in the description of the buff. Null hides the description. */
  descValues?: readonly number[] | null;
}

type Effects = SkillEffect[];

/** The ids that `flattenSkillEffects` sets. */
interface Numbered {
  id?: number;
  skillId?: number;
  /** The buff that contains this effect or condition. */
  buffCfgId?: number;
}

export type SkillEffect = Numbered &
  (
    | { type: E.act; actor: SkillSelector; target: SkillSelector; effects: Effects }
    | { type: E.addBuff; cfg: BuffCfg; ref: SkillSelector; target: SkillSelector }
    | { type: E.anim; actor: SkillSelector; animType: CounterType; effects: Effects }
    | { type: E.attr; delta: AttrDelta }
    | { type: E.buffImmunity; types: readonly BuffType[]; classes: readonly BuffClass[] }
    | { type: E.buffScript | E.replaceBasic; effects: Effects }
    | { type: E.catalyze; factor: number; request: AmountFormula; types: readonly BuffType[] }
    | { type: E.changeBuff; round: number }
    | {
        type: E.clearBuff;
        types?: readonly BuffType[];
        classes?: readonly BuffClass[];
        /** -1 removes all. */
        count: number;
      }
    | { type: E.clearEnergy | E.clearThisBuff | E.copyThisBuff }
    | { type: E.copyBuff; target: SkillSelector; count: number; classes: readonly BuffClass[] }
    | {
        type: E.damage;
        request: AmountFormula;
        /** Whether the animation of the skill is shown on the fighters that take this damage. */
        anim?: boolean;
        /** True for the hits of the skill itself, but not for additional damage, such as burning or counterattacks. */
        direct?: boolean;
      }
    | { type: E.decHealth; actor: SkillSelector; target: SkillSelector; delta: ValueDelta }
    | { type: E.dmgCopy; attacker: SkillSelector; defender: SkillSelector; factor: number }
    | { type: E.dmgImmunity; prob: number; damage: number }
    | { type: E.energy; delta: number }
    | { type: E.heal; request: AmountFormula }
    | { type: E.lockActive | E.lockBasic | E.lockEnergy | E.lockPassive }
    | { type: E.moveBuff; target: SkillSelector; classes: readonly BuffClass[]; count: number }
    | { type: E.repeat; min: number; max: number; effects: Effects }
    | { type: E.revive; health: number; energy: number }
    | { type: E.stealAttr | E.swapAttr; holderGetter: SkillValue; sourceGetter: SkillValue }
    | { type: E.swapHp; target: SkillSelector; limit: SkillValue | null }
    | { type: E.ternary; cond: SkillCond; effects: Effects; others?: Effects }
    | {
        type: E.trigger;
        trigger: TriggerTiming;
        effects: Effects;
        /** Whether the trigger also works after the death of the fighter. */
        always: boolean;
      }
  );

export type SkillEffectOf<T extends E> = Extract<SkillEffect, { type: T }>;

export interface SkillEffectCfg {
  id: number;
  /** The values that the skill text shows. The first one replaces the placeholder `{1}`. */
  args: readonly number[];
  effects: readonly SkillEffect[];
  /** All effects of the skill, including nested ones, in the order of their ids. */
  flatten: readonly SkillEffect[];
}
