/*
 * Defines the attributes of all 58 artifact kinds by level. Some designs are written out, and
 * others are derived from legendary kinds with fixed attack, health and class values. Nearly all
 * then get the tier bonuses, and the final list joins the groups in order. Since the position is
 * the kind, inserting or moving an entry changes the meaning of existing trinket ids.
 */
import {
  attackBonus,
  blockBonus,
  critBonus,
  critResistBonus,
  ctrlBonus,
  ctrlImmunityBonus,
  damageBonus,
  dmgRedBonus,
  expertiseBonus,
  healthBonus,
  initEnergyFlat,
  speedFlat,
} from '@/hero/attributes/attr-delta';
import { FactionType } from '@/proto-enums';
import { deriveFromLegendary } from './derived-designs';
import { type Design, type Growth, againstClasses, attack, health } from './trinket-design';

/** Bonuses by level. Levels 1 to 6 are stars and have no bonus. Levels 7 to 11 are the tiers 1 to 5. */
const TIER_BONUSES = [0, 0, 0, 0, 0, 0, 0.02, 0.04, 0.07, 0.11, 0.15];
/**
 * Stands on its own because `KIND_46` uses it without the matching crit bonus.
 */
const tierCritResist: Growth = [critResistBonus, TIER_BONUSES];
/**
 * Appends the two bonuses to a copy and keeps the faction fields. At level 8, both are 0.04.
 */
const withTierBonuses = (design: Design): Design => ({
  ...design,
  attrs: [...design.attrs, [critBonus, TIER_BONUSES], tierCritResist],
});

/* At levels with the value 0, a trinket doesn't have the attribute. */
const AGAINST_ODD = [0.4, 0.5, 0.6, 0.7, 0.8, 0.85, 0.9, 0, 0.9, 0, 0.9];
/**
 * Complements `AGAINST_ODD` in the tiers: this one applies at levels 8 and 10, the other at 7, 9
 * and 11. Up to level 6 they are equal.
 */
const AGAINST_EVEN = [0.4, 0.5, 0.6, 0.7, 0.8, 0.85, 0, 0.9, 0, 0.9, 0];
/**
 * Up to level 6, both energy lists give energy at odd levels only. From level 7 on, this one stays
 * with the odd levels and `energyEven` takes the even ones.
 */
const energyOdd: Growth = [initEnergyFlat, [25, 0, 35, 0, 45, 0, 50, 0, 50, 0, 50]];
const energyEven: Growth = [initEnergyFlat, [25, 0, 35, 0, 45, 0, 0, 50, 0, 50, 0]];

/**
 * Lists with six values end at level 6, and higher levels keep the last value. Trinket 604607
 * therefore still has the damage bonus 0.505 at level 7.
 */
const attackShare: Growth = [attackBonus, [0.112, 0.129, 0.144, 0.159, 0.177, 0.188]];
const ctrlImmunity: Growth = [ctrlImmunityBonus, [0.125, 0.15, 0.175, 0.2, 0.225, 0.25]];
const toughness: Growth = [dmgRedBonus, [0.15, 0.18, 0.21, 0.24, 0.27, 0.3]];
const damage: Growth = [damageBonus, [0.251, 0.301, 0.352, 0.402, 0.453, 0.505]];
const speed: Growth = [speedFlat, [12, 14, 17, 22, 25, 30]];
/**
 * Has no attribute of its own, so that designs can pair it with attack, health or damage
 * reduction.
 */
const quarter = [0.125, 0.15, 0.175, 0.2, 0.225, 0.25];

/**
 * Heroes of the faction get the second health bonus in addition to the general one: at level 6,
 * 0.182 besides 0.158.
 */
const guardian = (faction: FactionType): Design => ({
  attrs: [
    [dmgRedBonus, [0.186, 0.212, 0.233, 0.254, 0.278, 0.31]],
    [healthBonus, [0.104, 0.115, 0.126, 0.137, 0.148, 0.158]],
  ],
  faction,
  factionAttrs: [[healthBonus, [0.12, 0.133, 0.145, 0.158, 0.17, 0.182]]],
});

const ATTACK = attack(1322, 1588, 1868, 2124, 2446, 2730);
const HEALTH = health(11_237, 13_498, 15_878, 18_054, 20_791, 23_205);
/**
 * Takes legendary kinds, counted from 1, and returns their artifact designs. Attack and health
 * become the lists above, class bonuses alternate between the odd and the even list, and the rest
 * is scaled.
 */
const fromLegendaryKinds = deriveFromLegendary(ATTACK, HEALTH, [AGAINST_ODD, AGAINST_EVEN]);

/**
 * `againstClasses` has to supply five designs here, so that the two below become kinds 6 and 7.
 */
const KINDS_1_TO_7: readonly Design[] = [
  ...againstClasses(ATTACK, AGAINST_ODD, AGAINST_EVEN),
  {
    attrs: [
      [expertiseBonus, [0.453, 0.501, 0.554, 0.601, 0.652, 0.703]],
      [attackBonus, [0.154, 0.174, 0.192, 0.212, 0.23, 0.251]],
      [damageBonus, [0.35, 0.402, 0.451, 0.503, 0.551, 0.601]],
    ],
  },
  {
    attrs: [attackShare, [healthBonus, [0.104, 0.115, 0.126, 0.137, 0.148, 0.158]], energyOdd],
  },
];
const withoutFactionBonus = ({ attrs }: Design): Design => ({ attrs });
/**
 * The order of the arguments sets the artifact kind. Legendary kinds 24 and 27 become kinds 12 and
 * 13 without faction fields, and appear again below as kinds 27 and 30 with those fields kept.
 */
const KINDS_8_TO_14 = [
  ...fromLegendaryKinds(28, 29, 30, 31),
  ...fromLegendaryKinds(24, 27).map(withoutFactionBonus),
  ...fromLegendaryKinds(32),
];
/**
 * Legendary kind 23 is left out, so the offset changes: 22 becomes kind 26, and 24 becomes kind
 * 27.
 */
const KINDS_15_TO_30 = fromLegendaryKinds(11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 24, 25, 26, 27);
const KINDS_31_TO_35 = fromLegendaryKinds(6, 7, 8, 9, 10);
const KINDS_36_TO_45 = fromLegendaryKinds(33, 34, 35, 36, 37, 38, 39, 40, 41, 43);

/**
 * Gives crit only to heroes of its faction. It is therefore kept out of `withTierBonuses`, which
 * would give tier crit to everyone, and lists `tierCritResist` itself.
 */
const KIND_46: Design = {
  attrs: [damage, speed, energyOdd, tierCritResist],
  faction: FactionType.light,
  factionAttrs: [[critBonus, [0.104, 0.114, 0.124, 0.132, 0.141, 0.152]]],
};

const KINDS_47_TO_58: readonly Design[] = [
  {
    attrs: [
      attackShare,
      [blockBonus, [0.25, 0.3, 0.35, 0.4, 0.45, 0.5]],
      [speedFlat, [35, 42, 49, 56, 63, 70]],
    ],
  },
  { attrs: [attackShare, toughness, ctrlImmunity] },
  {
    attrs: [
      [blockBonus, [0.1, 0.13, 0.16, 0.19, 0.22, 0.25]],
      [dmgRedBonus, [0.2, 0.23, 0.26, 0.29, 0.32, 0.35]],
      speed,
      energyEven,
    ],
  },
  {
    attrs: [
      [attackBonus, quarter],
      [ctrlImmunityBonus, [0.1, 0.12, 0.14, 0.16, 0.18, 0.2]],
      speed,
      energyOdd,
    ],
  },
  guardian(FactionType.demon),
  {
    attrs: [
      [healthBonus, [0.11, 0.12, 0.13, 0.14, 0.15, 0.16]],
      [attackBonus, [0.13, 0.142, 0.154, 0.166, 0.178, 0.19]],
      toughness,
    ],
  },
  guardian(FactionType.undead),
  guardian(FactionType.arcane),
  { attrs: [damage, [speedFlat, [20, 30, 40, 50, 60, 70]], energyEven] },
  {
    attrs: [
      [expertiseBonus, [0.35, 0.4, 0.45, 0.5, 0.6, 0.7]],
      [attackBonus, quarter],
      [speedFlat, [15, 18, 21, 24, 27, 30]],
      energyOdd,
    ],
  },
  {
    attrs: [
      [healthBonus, quarter],
      [speedFlat, [25, 30, 35, 40, 45, 50]],
      [ctrlBonus, [0.15, 0.18, 0.21, 0.24, 0.27, 0.3]],
    ],
  },
  { attrs: [[dmgRedBonus, quarter], [healthBonus, [0.15, 0.18, 0.21, 0.24, 0.27, 0.3]], ctrlImmunity] },
];

/** The kind of an artifact trinket is its position in this list, starting at 1. Trinket 604607 is kind 46, level 7. */
export const ARTIFACT_DESIGNS: readonly Design[] = [
  ...[...KINDS_1_TO_7, ...KINDS_8_TO_14, ...KINDS_15_TO_30, ...KINDS_31_TO_35, ...KINDS_36_TO_45].map(
    withTierBonuses,
  ),
  KIND_46,
  ...KINDS_47_TO_58.map(withTierBonuses),
];
