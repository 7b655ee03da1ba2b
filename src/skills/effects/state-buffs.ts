/*
 * Defines buffs that put their holder into a state: locked skills, immunity, changed attributes or
 * shields. Most come from small factories that fix the buff type and return a function of the
 * duration and, for some, a strength. Unlike the buffs that wait for a trigger, most effects here
 * stand directly in the buff and hold as long as it does. Some buffs carry only a type and
 * numbers, without effects.
 */
import { Attribute, BuffType } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import { addBuffEffect } from './add-buff';
import {
  CONTROL,
  buffClassImmunity,
  buffScriptEffect,
  dmgImmunityEffect,
  lockActiveEffect,
  lockBasicEffect,
  lockEnergyEffect,
  lockPassiveEffect,
  stealAttrEffect,
  swapAttrEffect,
} from './general';
import { randomEnemies } from './selectors';
import { onDamaged } from './triggers';

/**
 * Takes functions and calls them anew for each buff, so no two buffs share a node in which ids are
 * written. Without any, `effects.length` is 0, and spreading 0 adds nothing, so the buff has no
 * `effects` at all.
 */
const state =
  (type: BuffType, ...effects: (() => SkillEffect)[]) =>
  (rounds: number) =>
    addBuffEffect({ type, turn: rounds, ...(effects.length && { effects: effects.map((make) => make()) }) });

/**
 * Locks must not be inside a condition, but a buff that contains them may be: `checkLookupEffects`
 * starts afresh with the effects of a buff.
 */
export const frozen = state(BuffType.frozen, lockActiveEffect, lockBasicEffect, lockEnergyEffect);
export const petrify = state(BuffType.petrify, lockActiveEffect, lockBasicEffect, lockEnergyEffect);
export const stun = state(BuffType.stun, lockActiveEffect, lockBasicEffect);
export const twine = state(BuffType.twine, lockActiveEffect, lockBasicEffect);
export const silence = state(BuffType.silence, lockActiveEffect);
export const tremble = state(BuffType.tremble, lockBasicEffect);
export const judgeSeal = state(BuffType.judgeSeal, lockPassiveEffect);
const immuneToControl = () => buffClassImmunity(CONTROL);
export const freedom = state(BuffType.freedom, immuneToControl);
export const resistShield = state(BuffType.resistShield, immuneToControl);
export const inversion = state(BuffType.inversion);
export const taunt = state(BuffType.taunt);
/**
 * The arrow function is needed because `state` calls its functions without arguments, and the
 * attribute has to be fixed here.
 */
export const swapSpeed = state(BuffType.swapSpeed, () => swapAttrEffect(Attribute.speed));

/** The buff ends after this number of hits. */
const POLYMORPH_HITS = 3;
/**
 * Not made with `state`, as it also needs `count`. The trigger for hits stands beside the three
 * locks, not around them, so the locks hold from the start.
 */
export const polymorph = (rounds: number) =>
  addBuffEffect({
    type: BuffType.polymorph,
    turn: rounds,
    count: POLYMORPH_HITS,
    effects: [lockActiveEffect(), lockBasicEffect(), lockPassiveEffect(), onDamaged(buffScriptEffect())],
  });

export const submerge = (rounds: number, prob: number) =>
  addBuffEffect({
    type: BuffType.submerge,
    turn: rounds,
    effects: [dmgImmunityEffect(prob)],
    descValues: [prob],
  });
/**
 * `stealAttack(2, 0.2)` lasts two rounds: the holder's attack counts with -0.2 for the holder and
 * +0.2 for the source. All attributes share one buff type, so the type alone doesn't tell which
 * one was stolen.
 */
const steal = (attr: Attribute) => (rounds: number, share: number) =>
  addBuffEffect({ type: BuffType.stealAttr, turn: rounds, effects: [stealAttrEffect(attr, share)] });
export const stealAttack = steal(Attribute.attack);
export const stealDefense = steal(Attribute.defense);

/** The server decides what `factor` does in these buffs. */
const factored = (type: BuffType) => (rounds: number, factor: number) =>
  addBuffEffect({ type, turn: rounds, factor, descValues: [factor] });
export const reflectShield = factored(BuffType.reflectShield);
export const shadowAbsorb = factored(BuffType.shadowAbsorb);
export const shadowShelter = factored(BuffType.shadowShelter);
export const soulStand = factored(BuffType.soulStand);
/**
 * `factor` and `dmgLimit` are given twice, once for the buff itself and once for its description;
 * change both together.
 */
export const eagleMark = (rounds: number, factor: number, dmgLimit: number) =>
  addBuffEffect({ type: BuffType.eagleMark, turn: rounds, factor, dmgLimit, descValues: [factor, dmgLimit] });
/**
 * Stores a selector instead of effects: one random living enemy, as seen from the subject.
 */
export const dazzling = (rounds: number) =>
  addBuffEffect({ type: BuffType.dazzling, turn: rounds, selector: randomEnemies(1) });

/**
 * Differs from `factored` in that it contains a script effect and no `descValues`.
 */
const shield = (type: BuffType) => (rounds: number, factor: number) =>
  addBuffEffect({ type, turn: rounds, factor, effects: [buffScriptEffect()] });
/** If a hit breaks this shield, the rest of the damage is absorbed, too. */
export const shield2 = shield(BuffType.shield2);
/** The strength of this shield depends on the damage that the caster has just dealt. */
export const shield4 = shield(BuffType.shield4);
