/*
 * Defines the attribute values of trinkets from common to legendary, plus one that serves as
 * material. `TrinketConfigService` turns the position in one of these arrays into the kind digits
 * of an id, so inserting, removing or moving an entry gives the entries after it other ids, and
 * with them other names and icons. The value lists are read by level, starting at level 1, and a 0
 * leaves the attribute out at that level.
 */
import {
  attackBonus,
  attackFlat,
  blockBonus,
  critBonus,
  ctrlImmunityBonus,
  damageBonus,
  defBreakBonus,
  dmgCritBonus,
  dmgRedBonus,
  expertiseBonus,
  healthBonus,
  speedFlat,
} from '@/hero/attributes/attr-delta';
import { ClassType, FactionType } from '@/proto-enums';
import { CLASS_BONUSES, type Design, type Growth, againstClasses, attack, health } from './trinket-design';

/** This trinket is only useful as a material. */
export const BASE_DESIGN: Design = { attrs: [[attackFlat, [1]]] };

/* Trinket ids consist of quality, kind and level: 300204 is the second kind in `RARE_DESIGNS` at level 4. */

export const COMMON_DESIGNS: readonly Design[] = [
  ...againstClasses(attack(156, 207, 256, 308), [0.05, 0, 0.08, 0]),
  ...againstClasses(health(1014, 1345, 1664, 2002), [0.05, 0, 0.08, 0]),
];

/**
 * The single bonus list applies to all five classes. At level 3 an attack trinket has 372 attack
 * and a bonus of 0.12, and at level 4 it has 456 attack and no bonus.
 */
export const UNCOMMON_DESIGNS: readonly Design[] = [
  ...againstClasses(attack(250, 308, 372, 456), [0.08, 0, 0.12, 0]),
  ...againstClasses(health(1625, 2002, 2418, 2964), [0.08, 0, 0.12, 0]),
];

/**
 * Gives a bonus at levels 1, 3 and 5, and `RARE_EVEN` at levels 2 and 4. `growthAt` drops the
 * zeros, so the trinket has only its flat attribute at the other levels.
 */
const RARE_ODD = [0.12, 0, 0.16, 0, 0.2];
const RARE_EVEN = [0, 0.14, 0, 0.18, 0];
/**
 * The two lists alternate over the classes, odd first for attack and even first for health. For
 * 300204, index 1 is the mage bonus with `RARE_EVEN`, so level 4 has 548 attack and 0.18 against
 * mages.
 */
export const RARE_DESIGNS: readonly Design[] = [
  ...againstClasses(attack(380, 430, 486, 548, 606), RARE_ODD, RARE_EVEN),
  ...againstClasses(health(2470, 2795, 3159, 3562, 3939), RARE_EVEN, RARE_ODD),
];

const EPIC_ODD = [0.17, 0, 0.22, 0, 0.28];
const EPIC_EVEN = [0, 0.19, 0, 0.25, 0];
/**
 * The two kinds in the middle have no class bonus and take the kind numbers 6 and 7, so the health
 * kinds start at 8. 400803 is health against warriors with `EPIC_EVEN`: 4445 health and no bonus
 * at level 3.
 */
export const EPIC_DESIGNS: readonly Design[] = [
  ...againstClasses(attack(525, 582, 635, 713, 847), EPIC_ODD, EPIC_EVEN),
  {
    attrs: [
      [attackBonus, [0.063, 0.067, 0.072, 0.077, 0.081]],
      [expertiseBonus, [0.013, 0.017, 0.021, 0.027, 0.03]],
    ],
  },
  {
    attrs: [
      [speedFlat, [13, 16, 20, 22, 25]],
      [healthBonus, [0.025, 0.033, 0.046, 0.053, 0.061]],
    ],
  },
  ...againstClasses(health(3675, 4074, 4445, 4991, 5929), EPIC_EVEN, EPIC_ODD),
];

const ATTACK = attack(713, 822, 933, 1044, 1178, 1301);
const HEALTH = health(6060, 6987, 7930, 8874, 10_013, 11_058);
/**
 * There are no zeros here, so the class bonus exists at all six levels.
 */
const AGAINST_CLASS = [0.23, 0.265, 0.3, 0.34, 0.38, 0.39];

const attackShare: Growth = [attackBonus, [0.073, 0.083, 0.092, 0.102, 0.111, 0.121]];
const swift: readonly Growth[] = [
  [speedFlat, [25, 27, 30, 34, 39, 45]],
  [healthBonus, [0.059, 0.067, 0.078, 0.086, 0.098, 0.112]],
];
/**
 * Used by three legendary kinds, one without a faction, one for nature and one for light. A change
 * here affects them all.
 */
const sturdy: readonly Growth[] = [
  [dmgRedBonus, [0.113, 0.128, 0.146, 0.164, 0.183, 0.202]],
  [healthBonus, [0.052, 0.061, 0.072, 0.081, 0.093, 0.101]],
];

const factionAttack: Growth = [attackBonus, [0.035, 0.045, 0.053, 0.063, 0.072, 0.081]];
const factionHealth: Growth = [healthBonus, [0.08, 0.088, 0.096, 0.104, 0.112, 0.121]];
const factionCrit: Growth = [critBonus, [0.042, 0.051, 0.063, 0.072, 0.084, 0.092]];

const { warrior, mage, priest, assassin, ranger } = ClassType;
const { undead, arcane, demon, nature, shadow, light } = FactionType;

/**
 * The class is the one that the damage bonus works against, while the faction is that of the
 * wearer. Each row yields two legendary kinds, one with attack and one with health, so a new row
 * shifts the ids of the kinds that follow in `LEGENDARY_DESIGNS`.
 */
const FACTION_KINDS: readonly (readonly [ClassType, FactionType, Growth])[] = [
  [warrior, undead, [defBreakBonus, [0.12, 0.134, 0.151, 0.164, 0.181, 0.205]]],
  [ranger, undead, factionAttack],
  [assassin, undead, factionHealth],
  [priest, arcane, factionAttack],
  [priest, arcane, [damageBonus, [0.162, 0.18, 0.198, 0.215, 0.232, 0.253]]],
  [mage, arcane, factionHealth],
  [ranger, arcane, [blockBonus, [0.053, 0.065, 0.077, 0.085, 0.097, 0.111]]],
  [assassin, demon, factionAttack],
  [ranger, demon, factionCrit],
  [warrior, demon, factionHealth],
  [mage, nature, [dmgCritBonus, [0.165, 0.173, 0.2, 0.215, 0.232, 0.255]]],
];
/**
 * The class value serves as the index into `CLASS_BONUSES`, so the order there must match the
 * enum. With `ATTACK`, the first row becomes kind 11: 501103 has 933 attack, 0.3 against warriors
 * and, for undead heroes, a `defBreakBonus` of 0.151.
 */
const factionKinds = (own: Growth): Design[] =>
  FACTION_KINDS.map(([classType, faction, growth]) => ({
    attrs: [own, [CLASS_BONUSES[classType]!, AGAINST_CLASS]],
    faction,
    factionAttrs: [growth],
  }));

export const LEGENDARY_DESIGNS: readonly Design[] = [
  ...againstClasses(ATTACK, AGAINST_CLASS),
  {
    attrs: [
      [attackBonus, [0.074, 0.083, 0.095, 0.104, 0.112, 0.121]],
      [expertiseBonus, [0.035, 0.044, 0.052, 0.063, 0.073, 0.082]],
    ],
  },
  { attrs: sturdy },
  {
    attrs: [
      [healthBonus, [0.055, 0.063, 0.074, 0.082, 0.092, 0.102]],
      [blockBonus, [0.07, 0.088, 0.106, 0.124, 0.142, 0.161]],
    ],
  },
  { attrs: [attackShare, [critBonus, [0.054, 0.064, 0.073, 0.083, 0.092, 0.102]]] },
  { attrs: swift },
  ...factionKinds(ATTACK),
  { attrs: swift, faction: nature, factionAttrs: [factionCrit] },
  { attrs: sturdy, faction: nature, factionAttrs: [factionHealth] },
  {
    attrs: [attackShare, [healthBonus, [0.057, 0.065, 0.074, 0.084, 0.096, 0.108]]],
    faction: shadow,
    factionAttrs: [[ctrlImmunityBonus, [0.091, 0.102, 0.113, 0.127, 0.139, 0.16]]],
  },
  {
    attrs: [
      [attackBonus, [0.111, 0.125, 0.148, 0.162, 0.183, 0.205]],
      [expertiseBonus, [0.042, 0.053, 0.064, 0.075, 0.082, 0.09]],
    ],
    faction: shadow,
    factionAttrs: [[damageBonus, [0.073, 0.085, 0.093, 0.106, 0.113, 0.125]]],
  },
  {
    attrs: sturdy,
    faction: light,
    factionAttrs: [[damageBonus, [0.08, 0.089, 0.097, 0.105, 0.113, 0.121]]],
  },
  {
    attrs: [attackShare, [damageBonus, [0.113, 0.131, 0.15, 0.168, 0.192, 0.211]]],
    faction: light,
    factionAttrs: [factionCrit],
  },
  ...againstClasses(HEALTH, AGAINST_CLASS),
  ...factionKinds(HEALTH),
];
