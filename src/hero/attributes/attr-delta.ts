/*
 * Creates the attribute changes that tables and features use to describe bonuses. Two curried
 * helpers fix the attribute and leave the value open, which gives one small factory for each
 * combination in use. The resulting objects carry no source until `withSource` adds one.
 */
import { type AttrSource, Attribute } from '@/proto-enums';
import { type ValueDelta, bonusDelta, flatDelta } from '@/rules/value-delta';

/** A change of one attribute, such as +100 attack or +5 % health. */
export interface AttrDelta extends ValueDelta {
  attr: Attribute;
  /** What causes the change, such as the hero's level or a piece of gear. */
  source?: AttrSource;
}

/**
 * Returns copies and replaces any earlier source. The source affects totals: `AttributeSet`
 * applies percentages only to flat amounts from the base, the level or the stars, so an amount
 * without a source isn't raised.
 */
export const withSource = (source: AttrSource, deltas: readonly AttrDelta[]): AttrDelta[] =>
  deltas.map((delta) => ({ ...delta, source }));

/**
 * Multiplies the value whatever its type and keeps attribute and source. With factor 3,
 * `critBonus(0.05)` becomes 0.15. The input stays unchanged, so shared table rows can be passed.
 */
export const multiplyDeltas = (deltas: readonly AttrDelta[], factor: number): AttrDelta[] =>
  deltas.map((delta) => ({ ...delta, value: delta.value * factor }));

/* Flat values are amounts, bonuses are fractions: `critBonus(0.05)` adds 5 %. */
const flat =
  (attr: Attribute) =>
  (value: number): AttrDelta => ({ attr, ...flatDelta(value) });
const bonus =
  (attr: Attribute) =>
  (value: number): AttrDelta => ({ attr, ...bonusDelta(value) });

export const attackFlat = flat(Attribute.attack);
export const defenseFlat = flat(Attribute.defense);
export const healthFlat = flat(Attribute.health);
export const speedFlat = flat(Attribute.speed);
export const initEnergyFlat = flat(Attribute.initEnergy);
export const moveSpeedFlat = flat(Attribute.moveSpeed);

/**
 * For attributes that also have a flat factory, a bonus raises the base amount: 100 base attack
 * with `attackBonus(0.2)` gives 120. If an attribute has no flat amount, the sum of its bonuses is
 * itself the total.
 */
export const attackBonus = bonus(Attribute.attack);
export const defenseBonus = bonus(Attribute.defense);
export const healthBonus = bonus(Attribute.health);
export const speedBonus = bonus(Attribute.speed);
export const expertiseBonus = bonus(Attribute.expertise);
export const blockBonus = bonus(Attribute.block);
export const ctrlBonus = bonus(Attribute.ctrl);
export const ctrlImmunityBonus = bonus(Attribute.ctrlImmunity);
export const critBonus = bonus(Attribute.crit);
export const critResistBonus = bonus(Attribute.critResist);
export const damageBonus = bonus(Attribute.damage);
export const dmgRedBonus = bonus(Attribute.dmgRed);
export const dmgCritBonus = bonus(Attribute.dmgCrit);
export const defBreakBonus = bonus(Attribute.defBreak);
export const healBonus = bonus(Attribute.heal);
export const dmgAssassinBonus = bonus(Attribute.dmgAssassin);
export const dmgMageBonus = bonus(Attribute.dmgMage);
export const dmgPriestBonus = bonus(Attribute.dmgPriest);
export const dmgRangerBonus = bonus(Attribute.dmgRanger);
export const dmgWarriorBonus = bonus(Attribute.dmgWarrior);
