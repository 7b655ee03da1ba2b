/*
 * Builds the plain nodes from which the effect tree of a skill is put together: actions,
 * conditions, repeats, and operations on buffs, energy, health and attributes. Calls are nested,
 * so inner nodes exist before the outer node that takes them, and `animEffect` also sets a flag on
 * nodes below it. Where the caller gives no selector, a role such as subject or actor is filled
 * in, whose meaning depends on its place in the tree. `flattenSkillEffects` later writes ids into
 * the node objects themselves, so one object must not be used at two places.
 */
import { type Attribute, BuffClass, type BuffType, type CounterType, EffectType as E } from '@/proto-enums';
import { scaleDelta } from '@/rules/value-delta';
import type { SkillCond, SkillEffect, SkillSelector, SkillValue } from '../effect-nodes';
import { condAlive, condProb } from './conditions';
import { markMainActDamage } from './flatten-skill-effects';
import { selectActor, selectHolder, selectSource, selectSubject, selectTarget } from './selectors';
import { attackLimit, damageRequest, selectValue } from './values';

type Pair<T> = readonly [T, T];
/**
 * Works because a single selector is an object and a single repeat count is a number, so only a
 * pair is an array.
 */
const isPair = <T>(value: T | Pair<T>): value is Pair<T> => Array.isArray(value);

/** In a pair, the first selector is the actor, the second the target. */
export const actEffect = (
  to: SkillSelector | Pair<SkillSelector>,
  ...effects: SkillEffect[]
): SkillEffect => {
  // With a single selector, the actor is the subject. In an action nested in another one, that is
  // the target of the outer action, so pass a pair if somebody else has to act.
  const [actor, target] = isPair(to) ? to : [selectSubject(), to];
  return { type: E.act, actor, target, effects };
};

const asList = (effects: SkillEffect | SkillEffect[]) => (Array.isArray(effects) ? effects : [effects]);
/**
 * Both branches are stored as lists, even for a single effect. `flattenSkillEffects` numbers the
 * effects of `no` before those of `yes`, so moving an effect between the branches changes ids.
 */
export const ternaryEffect = (
  cond: SkillCond,
  yes: SkillEffect | SkillEffect[],
  no: SkillEffect | SkillEffect[],
): SkillEffect => ({ type: E.ternary, cond, effects: asList(yes), others: asList(no) });
/**
 * Leaves out `others`, so nothing happens if the condition fails. Code that walks the tree must
 * allow for the missing list, as `flattenSkillEffects` does with `?? []`.
 */
export const ifCond = (cond: SkillCond, ...effects: SkillEffect[]): SkillEffect => ({
  type: E.ternary,
  cond,
  effects,
});
export const ifAlive = (...effects: SkillEffect[]) => ifCond(condAlive(), ...effects);
export const withProb = (prob: number, ...effects: SkillEffect[]) => ifCond(condProb(prob), ...effects);

/**
 * A single number gives equal bounds: 3 becomes `min` 3 and `max` 3, while `[2, 4]` becomes `min`
 * 2 and `max` 4.
 */
export const repeatEffect = (times: number | Pair<number>, ...effects: SkillEffect[]): SkillEffect => {
  const [min, max] = isPair(times) ? times : [times, times];
  return { type: E.repeat, min, max, effects };
};
/**
 * In a passive skill, the first effect in here must be an action, or `markMainActDamage` throws an
 * error. In an active skill, it goes through all effects in here and skips those that aren't
 * actions.
 */
export const replaceBasicEffect = (...effects: SkillEffect[]): SkillEffect => ({
  type: E.replaceBasic,
  effects,
});
/** An additional action with its own animation: a counterattack, or a skill that a buff triggers. */
export const animEffect = (animType: CounterType, ...effects: SkillEffect[]): SkillEffect => {
  // The first effect must be an action, or this call throws an error while the skill is being
  // defined. Only the immediate damage of that first action gets the flag; later effects, such as
  // the `clearThisBuff` in `charging`, are left as they are.
  markMainActDamage(null, effects, (damage) => {
    damage.anim = true;
  });
  return { type: E.anim, actor: selectSubject(), animType, effects };
};
/** A placeholder in buffs whose behavior is hard-coded on the server. */
export const buffScriptEffect = (): SkillEffect => ({ type: E.buffScript, effects: [] });

export const changeBuffEffect = (round: number): SkillEffect => ({ type: E.changeBuff, round });
export const clearBuffTypes = (types: readonly BuffType[], count = -1): SkillEffect => ({
  type: E.clearBuff,
  types,
  count,
});
export const clearBuffClasses = (classes: readonly BuffClass[], count = -1): SkillEffect => ({
  type: E.clearBuff,
  classes,
  count,
});
export const clearEnergyEffect = (): SkillEffect => ({ type: E.clearEnergy });
export const clearThisBuff = (): SkillEffect => ({ type: E.clearThisBuff });
export const copyThisBuff = (): SkillEffect => ({ type: E.copyThisBuff });
export const copyBuffEffect = (
  target: SkillSelector,
  count: number,
  classes: readonly BuffClass[],
): SkillEffect => ({ type: E.copyBuff, target, count, classes });

export const CONTROL: readonly BuffClass[] = [BuffClass.control];
export const BENEFITS: readonly BuffClass[] = [BuffClass.buff, BuffClass.hot];
/**
 * Contains `control` as well, so whatever clears `HARMS` also covers the class in `CONTROL`.
 */
export const HARMS: readonly BuffClass[] = [BuffClass.debuff, BuffClass.dot, BuffClass.control];

export const moveBuffEffect = (target: SkillSelector, classes = CONTROL): SkillEffect => ({
  type: E.moveBuff,
  target,
  classes,
  count: 1,
});
/**
 * After a hit, `defender` also takes the damage of that hit times `factor`. This damage counts as dealt by `attacker`.
 */
export const dmgCopyEffect = (
  factor: number,
  attacker = selectActor(),
  defender = selectTarget(),
): SkillEffect => ({ type: E.dmgCopy, attacker, defender, factor });
/** `prob` is the chance that a hit deals only 1 damage. */
export const dmgImmunityEffect = (prob: number): SkillEffect => ({ type: E.dmgImmunity, prob, damage: 1 });
export const decHealthEffect = (
  share: number,
  actor = selectActor(),
  target = selectSubject(),
): SkillEffect => ({ type: E.decHealth, actor, target, delta: scaleDelta(share) });
export const energyEffect = (points: number): SkillEffect => ({ type: E.energy, delta: points });
export const reviveEffect = (health: number, energy = 0): SkillEffect => ({ type: E.revive, health, energy });

/**
 * Fills in both lists, with `classes` empty, so the node has the same shape as that of
 * `buffClassImmunity`.
 */
export const buffTypeImmunity = (types: readonly BuffType[] = []): SkillEffect => ({
  type: E.buffImmunity,
  types,
  classes: [],
});
export const buffClassImmunity = (classes: readonly BuffClass[] = []): SkillEffect => ({
  type: E.buffImmunity,
  types: [],
  classes,
});
/**
 * Returns a function instead of a node, so each use gets an object of its own. If two buffs shared
 * one object, the id that is written for the second would replace that of the first.
 */
const lock = (type: E.lockActive | E.lockBasic | E.lockEnergy | E.lockPassive) => (): SkillEffect => ({
  type,
});
export const lockActiveEffect = lock(E.lockActive);
export const lockBasicEffect = lock(E.lockBasic);
export const lockEnergyEffect = lock(E.lockEnergy);
export const lockPassiveEffect = lock(E.lockPassive);

/** Moves a share of an attribute from the holder of the buff to the fighter that applied it. */
export const stealAttrEffect = (attr: Attribute, share: number): SkillEffect => ({
  type: E.stealAttr,
  holderGetter: selectValue(attr, selectHolder(), scaleDelta(-share)),
  sourceGetter: selectValue(attr, selectHolder(), scaleDelta(share)),
});
/**
 * The getters are crossed: with a speed of 100 for the holder and 120 for the source,
 * `holderGetter` refers to the 120 and `sourceGetter` to the 100.
 */
export const swapAttrEffect = (attr: Attribute): SkillEffect => ({
  type: E.swapAttr,
  holderGetter: selectValue(attr, selectSource()),
  sourceGetter: selectValue(attr, selectHolder()),
});
export const swapHpEffect = (target: SkillSelector, limit?: number | SkillValue): SkillEffect => ({
  type: E.swapHp,
  target,
  limit: attackLimit(limit, selectSubject()),
});
/** Deals extra damage if the target has a buff of these types. */
export const catalyzeEffect = (
  factor: number,
  limit: number | SkillValue,
  types: readonly BuffType[],
): SkillEffect => ({
  type: E.catalyze,
  factor,
  request: damageRequest({ valueLimit: attackLimit(limit, selectActor()) }),
  types,
});
