/*
 * Classifies every attribute: whether its normal value is an amount or a fraction, which group it
 * is shown in and which gear category it has. One table of tuples is turned into a lookup by
 * attribute, and the checks and group lists are derived from that lookup when the module loads.
 * The lookup therefore has to be defined before the groups.
 */
import { ATTRIBUTE_LIST, Attribute, ValueDeltaType } from '@/proto-enums';

type AttributeGroup = 'primary' | 'secondary' | 'extra' | 'other' | 'character';
/** Determines how high an attribute can be on random gear: `offense` is highest on weapons, `defense` on shields. */
export type GearCategory = 'offense' | 'defense' | 'utility' | 'role' | 'stat';

interface AttributeCfg {
  attr: Attribute;
  /**
   * The usual form of the attribute's value. Changes can still have another type, such as a
   * percentage bonus on flat attack.
   */
  valueType: ValueDeltaType.flat | ValueDeltaType.bonus;
  group: AttributeGroup;
  gearCategory: GearCategory;
}

const { flat, bonus } = ValueDeltaType;

/**
 * `Object.fromEntries` loses the key type, so the cast restores it. The compiler therefore doesn't
 * notice a missing row: a new attribute needs one here, or the lookups below throw for it.
 */
const CFGS: Readonly<Record<Attribute, AttributeCfg>> = Object.fromEntries(
  (
    [
      [Attribute.attack, flat, 'primary', 'offense'],
      [Attribute.defense, flat, 'primary', 'defense'],
      [Attribute.health, flat, 'primary', 'defense'],
      [Attribute.speed, flat, 'primary', 'utility'],
      [Attribute.expertise, bonus, 'secondary', 'offense'],
      [Attribute.block, bonus, 'secondary', 'defense'],
      [Attribute.ctrl, bonus, 'secondary', 'utility'],
      [Attribute.ctrlImmunity, bonus, 'secondary', 'defense'],
      [Attribute.crit, bonus, 'secondary', 'offense'],
      [Attribute.critResist, bonus, 'secondary', 'defense'],
      [Attribute.damage, bonus, 'secondary', 'offense'],
      [Attribute.dmgRed, bonus, 'secondary', 'defense'],
      [Attribute.dmgCrit, bonus, 'secondary', 'offense'],
      [Attribute.defBreak, bonus, 'secondary', 'offense'],
      [Attribute.heal, bonus, 'secondary', 'defense'],
      [Attribute.dmgAssassin, bonus, 'extra', 'role'],
      [Attribute.dmgMage, bonus, 'extra', 'role'],
      [Attribute.dmgPriest, bonus, 'extra', 'role'],
      [Attribute.dmgRanger, bonus, 'extra', 'role'],
      [Attribute.dmgWarrior, bonus, 'extra', 'role'],
      [Attribute.initEnergy, flat, 'other', 'utility'],
      [Attribute.moveSpeed, flat, 'other', 'utility'],
      [Attribute.strength, flat, 'character', 'stat'],
      [Attribute.agility, flat, 'character', 'stat'],
      [Attribute.intellect, flat, 'character', 'stat'],
      [Attribute.stamina, flat, 'character', 'stat'],
    ] as const
  ).map(([attr, valueType, group, gearCategory]) => [attr, { attr, valueType, group, gearCategory }]),
) as Record<Attribute, AttributeCfg>;

/**
 * Narrows a plain number, such as one from the server, to an `Attribute`. Use it before the two
 * lookups below, which expect a row to exist.
 */
export const isAttribute = (attr?: number | null): attr is Attribute => attr != null && attr in CFGS;
export const isFlatAttribute = (attr: Attribute) => CFGS[attr].valueType === flat;
export const attributeGearCategory = (attr: Attribute) => CFGS[attr].gearCategory;

/**
 * The order within a group comes from `ATTRIBUTE_LIST`, not from the order of the rows above.
 */
const group = (name: AttributeGroup) => ATTRIBUTE_LIST.filter((attr) => CFGS[attr].group === name);

/**
 * Each row names exactly one group, so no attribute appears in two lists.
 */
export const ATTRIBUTE_GROUPS: Readonly<Record<AttributeGroup, readonly Attribute[]>> = {
  primary: group('primary'),
  secondary: group('secondary'),
  extra: group('extra'),
  other: group('other'),
  character: group('character'),
};
export const CHARACTER_ATTRIBUTES = ATTRIBUTE_GROUPS.character;
/** The attributes that `AttrGrid` shows by default. */
export const ATTRS_ALL: readonly Attribute[] = [
  ...ATTRIBUTE_GROUPS.primary,
  ...ATTRIBUTE_GROUPS.secondary,
  ...ATTRIBUTE_GROUPS.extra,
];
