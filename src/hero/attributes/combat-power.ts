import { Attribute } from '@/proto-enums';
import type { AttributeSet } from './attribute-set';

/**
 * Combat power per unit of an attribute. Percentages such as `crit` are stored as fractions (5 % is 0.05), so their
 * weights are large.
 */
const COMBAT_POWER_WEIGHTS: Readonly<Record<Attribute, number>> = {
  [Attribute.attack]: 1.01,
  [Attribute.defense]: 0.32,
  [Attribute.health]: 0.04,
  [Attribute.speed]: 69.4,
  [Attribute.expertise]: 4267,
  [Attribute.block]: 1600,
  [Attribute.ctrl]: 8000,
  [Attribute.ctrlImmunity]: 1422,
  [Attribute.crit]: 7111,
  [Attribute.critResist]: 5333,
  [Attribute.damage]: 13_653,
  [Attribute.dmgRed]: 16_000,
  [Attribute.dmgCrit]: 9600,
  [Attribute.defBreak]: 2400,
  [Attribute.heal]: 1100,
  [Attribute.dmgAssassin]: 1600,
  [Attribute.dmgMage]: 3415,
  [Attribute.dmgPriest]: 1335,
  [Attribute.dmgRanger]: 2845,
  [Attribute.dmgWarrior]: 3555,
  [Attribute.initEnergy]: 53.16,
  [Attribute.moveSpeed]: 0,
  // These four weights don't affect combat power, only the attributes of random gear.
  [Attribute.strength]: 8.19,
  [Attribute.agility]: 8.21,
  [Attribute.intellect]: 8.18,
  [Attribute.stamina]: 8.22,
};

/**
 * Attributes that only raise other attributes: strength, for example, raises attack. The combat power already counts
 * attack, so it doesn't count strength.
 */
const INDIRECT_ATTRIBUTES: ReadonlySet<Attribute> = new Set([
  Attribute.strength,
  Attribute.agility,
  Attribute.intellect,
  Attribute.stamina,
]);

/** Combat power is a single number for the strength of a fighter. */
export const calcCombatPower = (attrs: AttributeSet) =>
  Math.round(
    attrs
      .getFinalList()
      .reduce(
        (sum, { attr, value }) =>
          INDIRECT_ATTRIBUTES.has(attr) ? sum : sum + (value || 0) * COMBAT_POWER_WEIGHTS[attr],
        0,
      ),
  );
