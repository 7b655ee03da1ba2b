import { enumByName, enumValues } from './members';

export enum Attribute {
  attack = 0,
  defense = 1,
  health = 2,
  speed = 3,
  expertise = 4,
  block = 5,
  /** Chance to hit with control effects such as stun. */
  ctrl = 6,
  ctrlImmunity = 7,
  crit = 8,
  critResist = 9,
  damage = 10,
  dmgRed = 11,
  dmgCrit = 12,
  defBreak = 13,
  heal = 14,
  dmgAssassin = 15,
  dmgMage = 16,
  dmgPriest = 17,
  dmgRanger = 18,
  dmgWarrior = 19,
  initEnergy = 20,
  /** Speed on the adventure map. */
  moveSpeed = 23,
  /** Only the player's own character has strength, agility, intellect and stamina. */
  strength = 24,
  agility = 25,
  intellect = 26,
  stamina = 27,
}
export const ATTRIBUTE_LIST = enumValues(Attribute);
export const ATTRIBUTE_BY_NAME = enumByName(Attribute);

export enum AttrSource {
  base = 0,
  level = 1,
  star = 2,
  gem = 3,
  /** Bonus for several pieces of the same gear set. */
  gearSet = 4,
  gearArmor = 5,
  gearBelt = 6,
  gearBoots = 7,
  gearCloak = 8,
  gearBracers = 9,
  gearGloves = 10,
  gearHelmet = 11,
  gearRing = 12,
  gearShield = 13,
  gearWeapon = 14,
  gemRefine = 15,
  guild = 16,
  skill = 17,
  trinket = 18,
  artifact = 19,
  /** Extra attributes of an enemy, such as the high health of a boss. */
  mob = 20,
  mount = 21,
}

export enum ValueDeltaType {
  /** Adds the value. */
  flat = 0,
  /** Multiplies by the value. */
  scale = 1,
  /** Adds a share: 0.1 means +10%. */
  bonus = 2,
}

export enum ClassType {
  warrior = 0,
  mage = 1,
  priest = 2,
  assassin = 3,
  ranger = 4,
}
export const CLASS_TYPE_LIST = enumValues(ClassType);

/** A faction, or a group of factions. Groups have numbers from 100. */
export enum FactionType {
  undead = 0,
  arcane = 1,
  demon = 2,
  nature = 3,
  shadow = 4,
  light = 5,
  all = 100,
  /** The basic and the premium factions together. */
  mixed = 101,
  /** The factions undead, arcane, demon and nature. */
  basic = 102,
  /** The factions shadow and light. */
  premium = 103,
}
export const FACTION_TYPE_LIST = enumValues(FactionType);

export enum Quality {
  common = 0,
  uncommon = 1,
  rare = 2,
  epic = 3,
  legendary = 4,
  artifact = 5,
}
export const QUALITY_LIST = enumValues(Quality);

/**
 * Groups of heroes for random summons and items, by stars and faction. `star1` to `star4` contain the heroes that start
 * with this number of stars. `star5` and `star6` contain the heroes that can reach this number.
 */
export enum HeroCategory {
  star1 = 0,
  star2 = 1,
  star3 = 2,
  star4 = 3,
  star4Undead = 4,
  star4Arcane = 5,
  star4Demon = 6,
  star4Nature = 7,
  star4Shadow = 8,
  star4Light = 9,
  star5 = 10,
  star5Undead = 11,
  star5Arcane = 12,
  star5Demon = 13,
  star5Nature = 14,
  star5Shadow = 15,
  star5Light = 16,
  star6 = 17,
  star6Undead = 18,
  star6Arcane = 19,
  star6Demon = 20,
  star6Nature = 21,
  star6Shadow = 22,
  star6Light = 23,
}

export enum LineupPos {
  pos0 = 0,
  pos1 = 1,
  pos2 = 2,
  pos3 = 3,
  pos4 = 4,
  pos5 = 5,
}
export const LINEUP_POS_LIST = enumValues(LineupPos);

export enum LineupType {
  attack = 0,
  arenaDefense = 1,
  expedition = 2,
}
export const LINEUP_TYPE_LIST = enumValues(LineupType);
