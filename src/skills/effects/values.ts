/*
 * Builds the descriptions of numbers that skill formulas read, such as an attribute of a selected
 * hero, a share of health or a count of buffs. Nothing is computed here: each builder returns a
 * node with a kind, the attribute it stands for and a delta that scales or replaces the amount.
 * The getter lists gather such nodes for damage and healing, and the helpers after them swap or
 * add entries by attribute. damageRequest then puts the damage list into a full formula with
 * default actor and target.
 */
import { Attribute, type BuffClass, type BuffType, SkillValueType as V } from '@/proto-enums';
import { type ValueDelta, flatDelta, scaleDelta } from '@/rules/value-delta';
import type { AmountFormula, SkillSelector, SkillValue } from '../effect-nodes';
import { selectActor, selectTarget } from './selectors';

/**
 * The default null delta leaves the attribute without any adjustment, which is what the standard
 * getter lists use.
 */
export const selectValue = (
  attr: Attribute,
  ref: SkillSelector,
  delta: ValueDelta | null = null,
): SkillValue => ({ type: V.select, attr, ref, delta });

/**
 * A share of 0 still produces a value node. So attackLimit(0, ref) gives a limit of zero times the
 * attack, whereas null or undefined gives no limit.
 */
export const attrValue = (attr: Attribute, ref: SkillSelector, share: number) =>
  selectValue(attr, ref, scaleDelta(share));

/**
 * `attr` isn't the source of the amount, which `type` and `ref` decide. It names the attribute the
 * result is filed under, and replaceStandardValues matches on it: hpMaxValue(Attribute.damage,
 * ref, 0.3) given to damageGettersWith takes the place of the standard damage entry.
 */
const shareOf =
  (type: V.hpMax | V.hpNow | V.hpLost | V.energy) =>
  (attr: Attribute, ref: SkillSelector, share: number): SkillValue => ({
    type,
    attr,
    ref,
    delta: scaleDelta(share),
  });
export const hpMaxValue = shareOf(V.hpMax);
export const hpNowValue = shareOf(V.hpNow);
export const hpLostValue = shareOf(V.hpLost);
export const energyValue = shareOf(V.energy);

/**
 * Has no `ref`, since the amount comes from the damage and not from a selected hero.
 */
export const dealtDamageValue = (attr: Attribute, share: number): SkillValue => ({
  type: V.damage,
  attr,
  delta: scaleDelta(share),
});
/**
 * Shares its kind with flatConstantValue, so the delta is the sole difference between the two: a
 * factor here, a plain amount there.
 */
export const scaledConstantValue = (attr: Attribute, factor: number): SkillValue => ({
  type: V.constant,
  attr,
  delta: scaleDelta(factor),
});
export const flatConstantValue = (attr: Attribute, value: number): SkillValue => ({
  type: V.constant,
  attr,
  delta: flatDelta(value),
});
/**
 * The `types` array goes into the node as it is, without a copy, so a caller must not change it
 * afterwards.
 */
export const buffTypeCountValue = (
  attr: Attribute,
  ref: SkillSelector,
  share: number,
  types: readonly BuffType[],
): SkillValue => ({ type: V.buffTypeCnt, attr, ref, delta: scaleDelta(share), types });
export const buffClassCountValue = (
  attr: Attribute,
  ref: SkillSelector,
  share: number,
  classes: readonly BuffClass[],
): SkillValue => ({ type: V.buffClassCnt, attr, ref, delta: scaleDelta(share), classes });

/** If `limit` is a number, it's a multiple of the attack. Null means no limit. */
export const attackLimit = (limit: number | SkillValue | null | undefined, ref: SkillSelector) =>
  typeof limit === 'number' ? attrValue(Attribute.attack, ref, limit) : (limit ?? null);

/** Attributes that affect all damage except `trueDamage`. */
export const DAMAGE_GETTERS: readonly SkillValue[] = [
  selectValue(Attribute.damage, selectActor()),
  selectValue(Attribute.defense, selectTarget()),
  selectValue(Attribute.defBreak, selectActor()),
  selectValue(Attribute.crit, selectActor()),
  selectValue(Attribute.critResist, selectTarget()),
  selectValue(Attribute.dmgCrit, selectActor()),
  selectValue(Attribute.expertise, selectActor()),
  selectValue(Attribute.block, selectTarget()),
];
/**
 * Built while the module loads, like DAMAGE_GETTERS, so the selectors module has to be ready by
 * then. The arrays are shared by all users; the helpers below return new arrays instead of
 * changing them.
 */
export const HEAL_GETTERS: readonly SkillValue[] = [selectValue(Attribute.heal, selectActor())];

/** A new value replaces the standard value of the same attribute. */
const replaceStandardValues =
  (standard: readonly SkillValue[]) =>
  (...values: SkillValue[]) => [
    ...standard.filter(({ attr }) => !values.some((value) => value.attr === attr)),
    ...values,
  ];
/**
 * Replacing crit, for example, keeps the other seven standard entries in their order and puts the
 * new one last, again eight in all. Two new values with the same attribute both stay, because just
 * the standard list is filtered.
 */
export const damageGettersWith = replaceStandardValues(DAMAGE_GETTERS);
export const healGettersWith = replaceStandardValues(HEAL_GETTERS);
/**
 * Keeps the standard entry even if a new value has the same attribute, so both are in the list.
 * Use damageGettersWith when the new one should stand alone.
 */
export const damageGettersPlus = (...values: SkillValue[]) => [...DAMAGE_GETTERS, ...values];
export const healGettersPlus = (...values: SkillValue[]) => [...HEAL_GETTERS, ...values];

/**
 * The spread comes last, so a given field wins over its default. `getters` is replaced as a whole
 * and not merged: a caller who wants the standard entries as well has to pass a list from
 * damageGettersWith or damageGettersPlus.
 */
export const damageRequest = (fields: Partial<AmountFormula> = {}): AmountFormula => ({
  actor: selectActor(),
  getters: DAMAGE_GETTERS,
  target: selectTarget(),
  valueLimit: null,
  ...fields,
});
