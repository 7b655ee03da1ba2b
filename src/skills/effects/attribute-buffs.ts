/*
 * Builds the timed buffs and debuffs that change attributes. Most come from `buffOf` or
 * `debuffOf`, which join a buff type with a function that turns a number into an effect, and
 * return a function of rounds and value. Buffs that need several effects, a `factor` or their own
 * description values write out their fields instead. All of them end in `addBuffEffect`, which
 * puts these fields over the table entry of the buff type. A change that should only count in some
 * situations is wrapped in `ifCond`, inside the buff.
 */
import { BuffType, ClassType } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import { addBuffEffect, stackLimit, stackLimitByType } from './add-buff';
import {
  attackBonusEffect,
  blockBonusEffect,
  critBonusEffect,
  critFlatEffect,
  ctrlImmunityBonusEffect,
  damageBonusEffect,
  defBreakBonusEffect,
  defenseBonusEffect,
  dmgCritBonusEffect,
  dmgRedBonusEffect,
  expertiseBonusEffect,
  expertiseFlatEffect,
  healBonusEffect,
  speedBonusEffect,
  speedFlatEffect,
} from './attributes';
import { condClassType, condHasBuff, condIsTarget } from './conditions';
import { ifCond } from './general';
import { selectTarget } from './selectors';

// Functions that create buffs: `addAtk(2, 0.1)` raises the attack by 10% for 2 rounds, `decAtk(2, 0.1)` lowers it.
type Change = (value: number) => SkillEffect;

/**
 * Without `stacks`, or with 0, no `limit` key is written at all. A key with the value undefined
 * would overwrite a limit from the table entry when `addBuffEffect` merges the two. `addAtk(2,
 * 0.1, 3)` lasts 2 turns, adds 0.1 and has a limit of 3.
 */
const buffOf = (type: BuffType, change: Change) => (rounds: number, value: number, stacks?: number) =>
  addBuffEffect({
    type,
    turn: rounds,
    effects: [change(value)],
    ...(stacks && { limit: stackLimit(stacks) }),
  });
/**
 * Callers pass a positive value and the sign is changed here: `decAtk(2, 0.1)` holds an attack
 * change of -0.1. A negative argument would turn the debuff into a bonus.
 */
const debuffOf = (type: BuffType, change: Change) => (rounds: number, value: number) =>
  addBuffEffect({ type, turn: rounds, effects: [change(-value)] });
/** The change only applies while the holder of the buff is the target of an action, not its actor. */
const onlyAsTarget =
  (change: Change): Change =>
  (value) =>
    ifCond(condIsTarget(), change(value));

export const addAtk = buffOf(BuffType.addAtk, attackBonusEffect);
export const addBlock = buffOf(BuffType.addBlock, blockBonusEffect);
export const addCrit = buffOf(BuffType.addCrit, critBonusEffect);
export const addCtrlImmunity = buffOf(BuffType.addCtrlImmunity, ctrlImmunityBonusEffect);
export const addDef = buffOf(BuffType.addDef, defenseBonusEffect);
export const addDefBreak = buffOf(BuffType.addDefBreak, defBreakBonusEffect);
export const addDmg = buffOf(BuffType.addDmg, damageBonusEffect);
/**
 * Makes the same change as `addDmg`. Only the buff type differs, and with it the table entry.
 */
export const addDmgActive = buffOf(BuffType.addDmgActive, damageBonusEffect);
export const addDmgCrit = buffOf(BuffType.addDmgCrit, dmgCritBonusEffect);
export const addDmgRed = buffOf(BuffType.addDmgRed, dmgRedBonusEffect);
export const addHeal = buffOf(BuffType.addHeal, healBonusEffect);
/**
 * `addHeal` uses the same attribute without a condition. The wrapper keeps this buff from also
 * raising the healing that its holder gives to others.
 */
export const addHealTaken = buffOf(BuffType.addHealTaken, onlyAsTarget(healBonusEffect));
export const addHit = buffOf(BuffType.addHit, expertiseBonusEffect);
/**
 * Uses the flat change, so its counterpart is `decSpeedFlat`. `decSpeed` uses the bonus change,
 * and the same number means something different there.
 */
export const addSpeed = buffOf(BuffType.addSpeed, speedFlatEffect);

export const decAtk = debuffOf(BuffType.decAtk, attackBonusEffect);
export const decBlock = debuffOf(BuffType.decBlock, blockBonusEffect);
export const decCrit = debuffOf(BuffType.decCrit, critBonusEffect);
export const decDef = debuffOf(BuffType.decDef, defenseBonusEffect);
export const decDefBreak = debuffOf(BuffType.decDefBreak, defBreakBonusEffect);
export const decDmgActive = debuffOf(BuffType.decDmgActive, damageBonusEffect);
export const decDmgCrit = debuffOf(BuffType.decDmgCrit, dmgCritBonusEffect);
export const decHeal = debuffOf(BuffType.decHeal, healBonusEffect);
/**
 * The sign changes before the condition is added: `decHealTaken(2, 0.3)` wraps a healing change of
 * -0.3 in the check for the target.
 */
export const decHealTaken = debuffOf(BuffType.decHealTaken, onlyAsTarget(healBonusEffect));
export const decHit = debuffOf(BuffType.decHit, expertiseBonusEffect);
export const decSpeed = debuffOf(BuffType.decSpeed, speedBonusEffect);
/**
 * Shares its buff type with `decSpeed`, so conditions that look for that type can't tell the two
 * apart.
 */
export const decSpeedFlat = debuffOf(BuffType.decSpeed, speedFlatEffect);

/**
 * The selector must be passed here, because `condHasBuff` checks the subject by default. The bonus
 * depends on the buffs of the fighter that is hit, not on those of the holder.
 */
const damageToBuffed =
  (buff: BuffType): Change =>
  (value) =>
    ifCond(condHasBuff(buff, selectTarget()), damageBonusEffect(value));
export const addDmgBleed = buffOf(BuffType.addDmgBleed, damageToBuffed(BuffType.bleed));
export const addDmgBurn = buffOf(BuffType.addDmgBurn, damageToBuffed(BuffType.burn));
export const addDmgToRanger = buffOf(BuffType.addDmgToRanger, (value) =>
  ifCond(condClassType(ClassType.ranger, selectTarget()), damageBonusEffect(value)),
);

/**
 * The value is passed twice, once for the effect and once for the description. Change both
 * together, or the text shows a number that the buff doesn't use.
 */
export const protect = (rounds: number, value: number) =>
  addBuffEffect({
    type: BuffType.protect,
    turn: rounds,
    effects: [dmgRedBonusEffect(value)],
    descValues: [value],
  });
export const tideScale = (rounds: number, value: number) =>
  addBuffEffect({
    type: BuffType.tideScale,
    turn: rounds,
    effects: [dmgRedBonusEffect(value)],
    descValues: [value],
  });
/** The buff's holder takes more damage from the caster. */
export const trollMark = (rounds: number, value: number) =>
  addBuffEffect({
    type: BuffType.trollMark,
    turn: rounds,
    effects: [damageBonusEffect(value)],
    factor: value,
    descValues: [value],
  });
/**
 * The limit also counts curses of this type from other skills, unlike the limit in `buffOf`.
 */
export const trollCurse = (rounds: number, value: number, stacks?: number) =>
  addBuffEffect({
    type: BuffType.trollCurse,
    turn: rounds,
    effects: [dmgRedBonusEffect(value)],
    factor: value,
    ...(stacks && { limit: stackLimitByType(stacks) }),
    descValues: [value, stacks ?? 1],
  });
export const weak = (rounds: number) =>
  addBuffEffect({ type: BuffType.weak, turn: rounds, effects: [damageBonusEffect(1)] });
/**
 * Both changes sit in one buff, so they end together and share one limit. The description shows 1
 * if `stacks` is left out.
 */
export const darkScale = (rounds: number, ctrlImmunity: number, dmgRed: number, stacks?: number) =>
  addBuffEffect({
    type: BuffType.darkScale,
    turn: rounds,
    effects: [ctrlImmunityBonusEffect(ctrlImmunity), dmgRedBonusEffect(dmgRed)],
    ...(stacks && { limit: stackLimit(stacks) }),
    descValues: [ctrlImmunity, dmgRed, stacks ?? 1],
  });
/** The buff's holder takes more damage and deals less. */
export const shrink = (rounds: number, taken: number, dealt: number) =>
  addBuffEffect({
    type: BuffType.shrink,
    turn: rounds,
    effects: [ifCond(condIsTarget(), damageBonusEffect(taken)), damageBonusEffect(-dealt)],
    descValues: [taken, dealt],
  });
/**
 * The amounts are fixed, so callers only choose the duration. For `crit`, it is the same number
 * with which `critDamage` makes every hit critical.
 */
export const fury = (rounds: number) =>
  addBuffEffect({
    type: BuffType.fury,
    turn: rounds,
    effects: [expertiseFlatEffect(999_999), critFlatEffect(999_999)],
  });
