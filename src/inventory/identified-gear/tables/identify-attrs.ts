/*
 * Derives, for each gear type, which attributes identified gear has or can have and how high each
 * can go. The tables at the top state the limits as readable numbers: a maximum per attribute for
 * one tier, and a ratio per gear type. The config class turns these into factors relative to the
 * base values from the gear tables, so that the same factors can be applied to gear of other
 * tiers. The attribute names in the tables double as member names of `Attribute`, which links the
 * two.
 */
import { ConfigTable } from '@/core/config-table';
import { Attribute, GearType } from '@/proto-enums';
import { calcGearAttrBases, gearAttrFactor } from '../../gear/tables/gear-attr-bases';

/**
 * Belongs to the numbers in `MAX_VALUES`. The bases and the tier factor below are both taken at
 * this tier, so changing it without restating the maximums would shift every factor.
 */
const MAX_VALUES_TIER = 15;
/** For each attribute, the highest value on a piece of gear whose tier is `MAX_VALUES_TIER`. */
const MAX_VALUES = {
  attack: 2320,
  defense: 1020,
  health: 85_500,
  speed: 580,
  crit: 0.0164,
  critResist: 0.0649,
  block: 0.0137,
  ctrlImmunity: 0.0001,
  dmgRed: 0.0225,
  defBreak: 0.0591,
  damage: 0.0638,
  expertise: 0.0708,
  ctrl: 0.088,
  dmgAssassin: 0.0017,
  dmgMage: 0.088,
  dmgPriest: 0.088,
  dmgRanger: 0.0017,
  dmgWarrior: 0.088,
  dmgCrit: 0.0161,
  heal: 0.0022,
  strength: 46,
  agility: 46,
  intellect: 46,
  stamina: 46,
  initEnergy: 12,
};
/**
 * Taken from the keys of `MAX_VALUES`, so an attribute without a maximum can't be used in a row
 * below.
 */
type GearAttr = keyof typeof MAX_VALUES;
/**
 * Every name is optional because a row lists just the attributes that its gear type uses.
 */
type Ratios = { readonly [attr in GearAttr]?: number };

/** The attributes that gear always has and those that it can have. 0.9 means 90 % of the value in `MAX_VALUES`. */
const ROWS: Readonly<Record<GearType, readonly [required: Ratios, candidates: Ratios]>> = {
  [GearType.weapon]: [
    { attack: 1 },
    {
      crit: 0.95,
      critResist: 0.7,
      damage: 0.95,
      defBreak: 0.9,
      expertise: 0.88,
      speed: 0.65,
      dmgWarrior: 0.9,
      dmgAssassin: 0.9,
      dmgRanger: 0.9,
      dmgMage: 0.9,
      dmgPriest: 0.9,
      strength: 0.75,
      agility: 0.75,
      initEnergy: 0.7,
    },
  ],
  [GearType.ring]: [
    { attack: 0.65, health: 0.7 },
    {
      crit: 0.8,
      defense: 0.65,
      speed: 0.75,
      damage: 0.8,
      expertise: 0.78,
      defBreak: 0.75,
      dmgRed: 0.8,
      dmgAssassin: 0.75,
      dmgMage: 0.75,
      dmgPriest: 0.75,
      dmgRanger: 0.75,
      dmgWarrior: 0.75,
      critResist: 0.7,
      strength: 0.6,
      agility: 0.6,
      intellect: 0.6,
      stamina: 0.6,
      initEnergy: 0.65,
    },
  ],
  [GearType.helmet]: [
    { defense: 1, health: 0.9 },
    {
      block: 0.9,
      ctrlImmunity: 0.85,
      dmgRed: 0.85,
      heal: 0.8,
      intellect: 0.7,
      stamina: 0.72,
      dmgMage: 0.65,
      dmgPriest: 0.65,
      critResist: 0.75,
      initEnergy: 0.6,
    },
  ],
  [GearType.armor]: [
    { defense: 0.95, health: 1 },
    {
      block: 0.85,
      dmgRed: 0.9,
      heal: 0.85,
      ctrlImmunity: 0.82,
      stamina: 0.75,
      strength: 0.7,
      dmgAssassin: 0.65,
      dmgMage: 0.65,
      dmgPriest: 0.65,
      dmgRanger: 0.65,
      dmgWarrior: 0.65,
      crit: 0.6,
      critResist: 0.7,
      initEnergy: 0.6,
    },
  ],
  [GearType.belt]: [
    { health: 0.85 },
    {
      defense: 0.75,
      speed: 0.8,
      block: 0.8,
      ctrlImmunity: 0.75,
      dmgRed: 0.75,
      expertise: 0.72,
      initEnergy: 0.7,
      agility: 0.65,
      strength: 0.65,
      intellect: 0.65,
      stamina: 0.65,
      crit: 0.65,
      critResist: 0.65,
    },
  ],
  [GearType.boots]: [
    { speed: 1, attack: 0.6 },
    {
      defense: 0.7,
      agility: 0.85,
      dmgAssassin: 0.82,
      dmgRanger: 0.82,
      ctrlImmunity: 0.75,
      crit: 0.7,
      critResist: 0.65,
      initEnergy: 0.75,
      stamina: 0.7,
    },
  ],
  [GearType.cloak]: [
    { attack: 0.7, health: 0.8 },
    {
      defense: 0.75,
      speed: 0.7,
      ctrlImmunity: 0.8,
      dmgRed: 0.8,
      agility: 0.75,
      dmgAssassin: 0.75,
      dmgMage: 0.75,
      dmgPriest: 0.75,
      dmgRanger: 0.75,
      dmgWarrior: 0.75,
      crit: 0.7,
      critResist: 0.7,
      initEnergy: 0.65,
    },
  ],
  [GearType.bracers]: [
    { attack: 0.85, health: 0.7 },
    {
      crit: 0.85,
      critResist: 0.75,
      speed: 0.7,
      damage: 0.85,
      defBreak: 0.85,
      expertise: 0.8,
      dmgAssassin: 0.8,
      dmgRanger: 0.8,
      agility: 0.75,
      initEnergy: 0.7,
    },
  ],
  [GearType.gloves]: [
    { attack: 0.8, health: 0.65 },
    {
      crit: 0.9,
      critResist: 0.75,
      speed: 0.65,
      damage: 0.85,
      dmgCrit: 1,
      expertise: 0.82,
      dmgWarrior: 0.8,
      strength: 0.7,
      initEnergy: 0.65,
    },
  ],
  [GearType.shield]: [
    { defense: 1, health: 0.85 },
    {
      block: 0.95,
      ctrlImmunity: 0.9,
      dmgRed: 0.9,
      heal: 0.85,
      stamina: 0.75,
      strength: 0.7,
      critResist: 0.8,
      initEnergy: 0.65,
    },
  ],
};

/**
 * Keeps four decimals: 0.123456 becomes 1234.56, is rounded to 1235 and ends as 0.1235.
 */
const round4 = (value: number) => Math.round(value * 10_000) / 10_000;

interface IdentifyAttrs {
  /**
   * The gear type is also the key of the row.
   */
  type: GearType;
  /**
   * Always on the gear, whatever the random choice brings.
   */
  required: readonly Attribute[];
  /**
   * The pool for the remaining attributes. No row lists an attribute both here and as required.
   */
  candidates: readonly Attribute[];
  /** The highest value of an attribute is `GearCfg.attrBases` × `GearCfg.factor` × this number. */
  factors: { readonly [attr in Attribute]?: number };
}

/**
 * Keeps the order of the table. The cast is needed because `Object.keys` returns plain strings.
 */
const attrsOf = (ratios: Ratios) => Object.keys(ratios).map((name) => Attribute[name as GearAttr]);

export class IdentifyAttrConfig extends ConfigTable<GearType, IdentifyAttrs> {
  /**
   * Object keys are strings even when the enum values are numbers, so they are converted back to
   * match `GearType`.
   */
  protected createKeys() {
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(type: GearType): IdentifyAttrs {
    const [required, candidates] = ROWS[type];
    // The bases must have a nonzero entry for each attribute in the row, since they are used as
    // divisors below.
    const bases = calcGearAttrBases(type, MAX_VALUES_TIER);
    const tierFactor = gearAttrFactor(MAX_VALUES_TIER);
    // Required and candidate attributes get their factors in the same way, so both are merged
    // first. If a name were in both, the candidate ratio would win, because it is spread last.
    const factors = Object.entries<number>({ ...required, ...candidates }).map(([name, ratio]) => {
      const attr = Attribute[name as GearAttr];
      // Divides the wanted maximum by what the gear tables give at the reference tier, so that
      // multiplying by base and tier factor again leads back to it, apart from rounding. For
      // attack on gloves the wanted maximum is 2320 × 0.8 = 1856. If base × tier factor were 1600,
      // the factor would be 1.16.
      return [attr, round4((MAX_VALUES[name as GearAttr] * ratio) / (bases[attr] * tierFactor))];
    });
    return {
      type,
      required: attrsOf(required),
      candidates: attrsOf(candidates),
      factors: Object.fromEntries(factors),
    };
  }
}
