/*
 * Builds the records for damage and healing; no amount is calculated here. Each function picks its
 * inputs with the helpers from `values`, adds a limit where it takes one, and passes both to
 * `damageEffect` or `healEffect`, which set the actor and the target. A `ref` parameter only
 * decides whose attribute, health or energy is read, not who is hit or healed.
 */
import { Attribute, type BuffClass, type BuffType, EffectType as E } from '@/proto-enums';
import type { SkillEffect, SkillSelector, SkillValue } from '../effect-nodes';
import { selectActor, selectTarget } from './selectors';
import {
  DAMAGE_GETTERS,
  HEAL_GETTERS,
  attackLimit,
  attrValue,
  buffClassCountValue,
  buffTypeCountValue,
  damageGettersPlus,
  damageGettersWith,
  dealtDamageValue,
  energyValue,
  flatConstantValue,
  healGettersPlus,
  healGettersWith,
  hpLostValue,
  hpMaxValue,
  hpNowValue,
  scaledConstantValue,
} from './values';

const { attack, crit, damage, defBreak, heal } = Attribute;
/** With this value, `crit` makes every hit critical, and `defBreak` ignores all defense. */
const GUARANTEED = 999_999;

/** The maximum damage, as a multiple of the attacker's `attack` attribute. Null means no limit. */
type Limit = number | null;

export const damageEffect = (
  getters = DAMAGE_GETTERS,
  valueLimit: SkillValue | null = null,
  actor = selectActor(),
  target = selectTarget(),
): SkillEffect => ({ type: E.damage, request: { actor, getters, target, valueLimit } });

/**
 * Without `direct`, the two flags are left out instead of being set to false, because spreading
 * `false` adds no keys.
 */
export const attackDamage = (share: number, direct = false): SkillEffect => ({
  ...damageEffect(damageGettersWith(attrValue(attack, selectActor(), share))),
  ...(direct && { anim: true, direct: true }),
});
/**
 * `damageGettersWith` drops the standard input for an attribute that is passed in, so the fixed
 * `crit` replaces the attacker's own value.
 */
export const critDamage = (share: number) =>
  damageEffect(
    damageGettersWith(attrValue(attack, selectActor(), share), scaledConstantValue(crit, GUARANTEED)),
  );
export const armorBreakDamage = (share: number, ref = selectTarget()) =>
  damageEffect(damageGettersWith(attrValue(attack, ref, share), scaledConstantValue(defBreak, GUARANTEED)));
export const targetAttackDamage = (share: number) =>
  damageEffect(damageGettersWith(attrValue(attack, selectTarget(), share)));
/** Ignores all attributes, such as defense. */
export const trueDamage = (points: number) => damageEffect([flatConstantValue(damage, points)]);

/**
 * The buff count is an input for `damage`, which the standard inputs also contain.
 * `damageGettersPlus` keeps both, while `damageGettersWith` would drop the standard one.
 */
export const attackDamageByBuffClass = (
  share: number,
  each: number,
  classes: readonly BuffClass[],
  ref: SkillSelector,
) =>
  damageEffect(
    damageGettersPlus(
      attrValue(attack, selectActor(), share),
      buffClassCountValue(damage, ref, each, classes),
    ),
  );
export const damageByBuffType = (each: number, buffType: BuffType, ref: SkillSelector) =>
  damageEffect(damageGettersPlus(buffTypeCountValue(damage, ref, each, [buffType])));
export const energyDamage = (share: number, ref = selectTarget()) =>
  damageEffect(damageGettersPlus(energyValue(damage, ref, share)));

export const hpLostDamage = (share: number, limit: Limit = null, ref = selectTarget()) =>
  damageEffect(damageGettersPlus(hpLostValue(damage, ref, share)), attackLimit(limit, selectActor()));
/**
 * Note the order of the parameters: the third one is the fighter whose attack sets the limit. In
 * `hpLostDamage` and `currentHpDamage`, the third one is the fighter whose health is read.
 */
export const maxHpDamage = (
  share: number,
  limit: Limit = null,
  limitRef = selectActor(),
  ref = selectTarget(),
) => damageEffect(damageGettersPlus(hpMaxValue(damage, ref, share)), attackLimit(limit, limitRef));
export const currentHpDamage = (share: number, limit: Limit = null, ref = selectTarget()) =>
  damageEffect(damageGettersPlus(hpNowValue(damage, ref, share)), attackLimit(limit, selectActor()));

export const healEffect = (
  getters = HEAL_GETTERS,
  valueLimit: SkillValue | null = null,
  actor = selectActor(),
  target = selectTarget(),
): SkillEffect => ({ type: E.heal, request: { actor, getters, target, valueLimit } });
export const attackHeal = (share: number, ref = selectActor()) =>
  healEffect(healGettersWith(attrValue(attack, ref, share)));
/** Heals a share of the damage that was just dealt. */
export const damageHeal = (share: number) => healEffect(healGettersPlus(dealtDamageValue(heal, share)));
const MAX_HP_HEAL_LIMIT = 15;
/**
 * A `limit` of 0 removes the limit, and leaving it out means 15. With an actor's attack of 1,000,
 * the default stops the healing at 15,000.
 */
export const maxHpHeal = (share: number, limit = MAX_HP_HEAL_LIMIT, ref = selectTarget()) =>
  healEffect(
    healGettersWith(hpMaxValue(heal, ref, share)),
    limit > 0 ? attackLimit(limit, selectActor()) : null,
  );
