/*
 * Builds the condition records that `ifCond` and other effects contain; nothing is checked here.
 * Conditions about a fighter take a selector, which is the subject unless the caller or a wrapper
 * chooses another one. Those that compare numbers share `compare`, so they accept an operator with
 * a number or just a number. Conditions can be nested with `condAllOf` and `condNegation`.
 */
import {
  type BuffClass,
  type BuffType,
  type ClassType,
  CompareOp,
  EffectType,
  SkillCondType as C,
} from '@/proto-enums';
import { type CompareText, condOpArg, condTargetArg } from '@/rules/conditions/compare';
import type { SkillCond, SkillSelector } from '../effect-nodes';
import { selectActor, selectHolder, selectSource, selectSubject, selectTarget } from './selectors';

/** The operator in `condRound('<', 2)`, or the number in `condRound(2)`, which means "equals 2". */
type OpOrTarget = CompareText | number;
/**
 * Reads both ways of writing a comparison: `('<=', 0.3)` gives `le` with 0.3, and `(2)` alone
 * gives `eq` with 2.
 */
const compare = (opOrTarget: OpOrTarget, target?: number) => ({
  op: condOpArg(opOrTarget, CompareOp.eq),
  target: condTargetArg(opOrTarget, target),
});

/**
 * Adding to an existing `and` extends its list in a new record: `condAllOf(condAllOf(a, b), c)`
 * holds a, b and c side by side. Only the first argument is merged like this; a later `and` stays
 * nested. A single condition is still wrapped.
 */
export const condAllOf = (first: SkillCond, ...others: SkillCond[]): SkillCond => ({
  type: C.and,
  conds: first.type === C.and ? [...first.conds, ...others] : [first, ...others],
});
export const condNegation = (cond: SkillCond): SkillCond => ({ type: C.not, cond });
export const condProb = (prob: number): SkillCond => ({ type: C.prob, prob });
export const condBasic = (): SkillCond => ({ type: C.basic });
export const condActive = (): SkillCond => ({ type: C.active });
export const condBlock = (): SkillCond => ({ type: C.block });
export const condCrit = (): SkillCond => ({ type: C.crit });
/** Checks the type of the buff that is being added. */
export const condBuff = (...types: BuffType[]): SkillCond => ({ type: C.buff, types });
export const condBuffClass = (...classes: BuffClass[]): SkillCond => ({ type: C.buffClass, classes });

/**
 * `Array.isArray` doesn't narrow readonly arrays properly, so both results need a cast. A list is
 * passed on without copying, so callers shouldn't change it afterwards.
 */
const asList = <T>(one: T | readonly T[]) => (Array.isArray(one) ? (one as readonly T[]) : [one as T]);
export const condHasBuff = (
  types: BuffType | readonly BuffType[],
  selector = selectSubject(),
): SkillCond => ({
  type: C.hasBuff,
  types: asList(types),
  selector,
});
export const condHasEffect = (
  types: EffectType | readonly EffectType[],
  selector = selectSubject(),
): SkillCond => ({ type: C.hasEffect, types: asList(types), selector });
/**
 * The selector isn't a parameter, so this always asks about the subject.
 */
export const condBasicUnlocked = () => condNegation(condHasEffect([EffectType.lockBasic]));

/**
 * To combine the short form with another selector, pass undefined in between: `condBuffCount(type,
 * 2, undefined, selectTarget())`. The selector would otherwise land in the place of the number.
 */
export const condBuffCount = (
  buffType: BuffType,
  opOrTarget: OpOrTarget,
  target?: number,
  selector = selectSubject(),
): SkillCond => ({ type: C.buffCnt, types: [buffType], ...compare(opOrTarget, target), selector });
export const condEnergy = (
  opOrTarget: OpOrTarget,
  target?: number,
  selector = selectSubject(),
): SkillCond => ({
  type: C.hasEnergy,
  ...compare(opOrTarget, target),
  selector,
});
/** Compares the remaining health, as a share from 0 to 1. */
export const condHpPct = (
  opOrTarget: OpOrTarget,
  target?: number,
  selector = selectSubject(),
): SkillCond => ({
  type: C.hpPct,
  ...compare(opOrTarget, target),
  selector,
});
/** `condIndex(0)` is only true for the first target of a skill, `condIndex(1)` for the second one. */
export const condIndex = (opOrTarget: OpOrTarget, target?: number): SkillCond => ({
  type: C.index,
  ...compare(opOrTarget, target),
});
export const condRound = (opOrTarget: OpOrTarget, target?: number): SkillCond => ({
  type: C.round,
  ...compare(opOrTarget, target),
});
/** Compares the number of rounds since the buff was added. */
export const condBuffRound = (op: CompareText, target: number): SkillCond => ({
  type: C.buffRound,
  ...compare(op, target),
});
/** Compares how often this condition has been checked before: `condTrigCount('<', 1)` is only true the first time. */
export const condTrigCount = (
  opOrTarget: OpOrTarget,
  target?: number,
  selector = selectSubject(),
  perRound = false,
): SkillCond => ({ type: C.trigCnt, ...compare(opOrTarget, target), selector, perRound });
/**
 * Both sides are fighters here, so only the operator of `compare` is used and its number is
 * dropped. `condCompareHp('<')` puts the actor on the left and the subject on the right.
 */
export const condCompareHp = (op: CompareText, left = selectActor(), right = selectSubject()): SkillCond => ({
  type: C.cmpHp,
  left,
  op: compare(op).op,
  right,
});
export const condClassType = (classType: ClassType, selector = selectSubject()): SkillCond => ({
  type: C.classType,
  classType,
  selector,
});

/**
 * The default selector is created when the condition is built, so `condAlive()` asks about the
 * subject and `condAlive(selectTarget())` about the target.
 */
const condOn =
  (type: C.alive | C.ally | C.enemy | C.front | C.dead) =>
  (selector = selectSubject()): SkillCond => ({ type, selector });
export const condAlive = condOn(C.alive);
export const condAlly = condOn(C.ally);
export const condEnemy = condOn(C.enemy);
export const condFront = condOn(C.front);
export const condDead = condOn(C.dead);

/** Whether both selectors refer to the same fighter. */
export const condRole = (selector = selectSubject(), ref = selectSubject()): SkillCond => ({
  type: C.role,
  selector,
  ref,
});
/**
 * Takes the function that creates the role's selector, not the selector itself, so each condition
 * gets the result of its own call. `condIsTarget()` becomes `condRole(selectSubject(),
 * selectTarget())`.
 */
const is =
  (role: () => SkillSelector) =>
  (selector = selectSubject()) =>
    condRole(selector, role());
export const condIsActor = is(selectActor);
export const condIsTarget = is(selectTarget);
export const condIsHolder = is(selectHolder);
export const condIsSource = is(selectSource);
