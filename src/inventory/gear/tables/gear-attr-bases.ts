/*
 * Calculates the base values of the random attributes for a slot and tier. The attribute's own
 * scale times the slot's weight for the attribute's category gives the scale for the gear stat
 * curve, and the tier picks the point on that curve. Flat attributes end up as whole numbers, the
 * others as fractions. The gear table stores these values together with a factor that falls as the
 * tier rises.
 */
import { type GearCategory, attributeGearCategory, isFlatAttribute } from '@/hero/attributes/attribute-table';
import { ATTRIBUTE_LIST, Attribute, GearType } from '@/proto-enums';
import { gearStatCurve, roundedGearStat } from './gear-stats';

const ATTR_SCALES: Readonly<Record<Attribute, number>> = {
  [Attribute.attack]: 8,
  [Attribute.defense]: 1.5,
  [Attribute.health]: 18,
  [Attribute.speed]: 0.15,
  [Attribute.expertise]: 5,
  [Attribute.block]: 8,
  [Attribute.ctrl]: 6,
  [Attribute.ctrlImmunity]: 8,
  [Attribute.crit]: 8,
  [Attribute.critResist]: 4,
  [Attribute.damage]: 8,
  [Attribute.dmgRed]: 8,
  [Attribute.dmgCrit]: 2,
  [Attribute.defBreak]: 8,
  [Attribute.heal]: 1.2,
  [Attribute.dmgAssassin]: 4,
  [Attribute.dmgMage]: 4,
  [Attribute.dmgPriest]: 4,
  [Attribute.dmgRanger]: 4,
  [Attribute.dmgWarrior]: 4,
  [Attribute.initEnergy]: 0.5,
  [Attribute.moveSpeed]: 0.4,
  [Attribute.strength]: 3,
  [Attribute.agility]: 8,
  [Attribute.intellect]: 3,
  [Attribute.stamina]: 3,
};

const profile = (defense: number, offense: number, role: number, stat: number, utility: number) => ({
  defense,
  offense,
  role,
  stat,
  utility,
});
const SLOT_SCALES: Readonly<Record<GearType, Readonly<Record<GearCategory, number>>>> = {
  [GearType.armor]: profile(1, 0.5, 0.6, 0.65, 0.55),
  [GearType.belt]: profile(0.85, 0.6, 0.7, 0.7, 0.8),
  [GearType.boots]: profile(0.75, 0.65, 0.7, 0.7, 1),
  [GearType.bracers]: profile(0.65, 0.9, 0.85, 0.7, 0.65),
  [GearType.cloak]: profile(0.8, 0.65, 0.75, 0.75, 0.7),
  [GearType.gloves]: profile(0.6, 0.95, 0.9, 0.7, 0.65),
  [GearType.helmet]: profile(0.95, 0.6, 0.65, 0.7, 0.6),
  [GearType.ring]: profile(0.7, 0.8, 0.8, 0.6, 0.7),
  [GearType.shield]: profile(1, 0.5, 0.6, 0.7, 0.6),
  [GearType.weapon]: profile(0.5, 1, 0.85, 0.6, 0.6),
};

const BONUS_SCALE = 100_000;
const roundTo8Digits = (value: number) => Math.round(value * 1e8) / 1e8;

/**
 * Example for a weapon of tier 15: attack has the scale 8 * 1, the curve gives about 7227, and
 * rounding to tens gives 7230. Crit has the same scale but isn't flat, so it becomes 7230 / 100000
 * = 0.0723.
 */
function attrBase(slot: GearType, tier: number, attr: Attribute) {
  const scale = ATTR_SCALES[attr] * SLOT_SCALES[slot][attributeGearCategory(attr)];
  // Use the exact value if rounding to tens gives 0.
  const value = roundedGearStat(scale, tier) || gearStatCurve(scale, tier);
  // Flat values that would round to 0 are raised to 1, such as the speed of a weapon of tier 0.
  return isFlatAttribute(attr) ? Math.max(1, Math.round(value)) : roundTo8Digits(value / BONUS_SCALE);
}

/**
 * Falls from 1 at tier 0 to 0.55 at tier 18.
 */
export const gearAttrFactor = (tier: number) => 1 - tier * 0.025;

export type AttrBases = Readonly<Record<Attribute, number>>;

/** Returns the base values of the random attributes that gear gets when the player identifies it. */
export const calcGearAttrBases = (slot: GearType, tier: number): AttrBases =>
  Object.fromEntries(
    ATTRIBUTE_LIST.map((attr) => [attr, attrBase(slot, tier, attr)]),
  ) as unknown as AttrBases;
