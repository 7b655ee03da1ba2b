/*
 * Holds the formulas for the fixed attributes of gear and for its gold costs, as functions of the
 * tier. Attributes grow in different ways: along the power curve, linearly with the step, or as a
 * share of an exponential total that several slots divide among themselves. `gearSlotStats` calls
 * the slot's entry in `STATS` and marks the resulting deltas with the slot's source. The tier
 * isn't checked here, so callers must pass a valid one.
 */
import {
  type AttrDelta,
  attackFlat,
  blockBonus,
  critBonus,
  ctrlBonus,
  defBreakBonus,
  defenseFlat,
  dmgRedBonus,
  expertiseBonus,
  healBonus,
  healthBonus,
  healthFlat,
  speedFlat,
  withSource,
} from '@/hero/attributes/attr-delta';
import { AttrSource, GearType } from '@/proto-enums';
import { REFERENCE_GEAR_TIER } from '../gear-tier';

const { weapon, ring, helmet, armor, belt, boots, cloak, bracers, gloves, shield } = GearType;

/** Most values of gear grow with its tier along this curve. */
export const gearStatCurve = (scale: number, tier: number) => scale * 2 * (tier + 1) + scale * tier ** 2.5;
const roundToTens = (value: number) => Math.round(value / 10) * 10;
/**
 * Results below 5 become 0. Boots of tiers 0 to 5 have a speed of 0 for this reason.
 */
export const roundedGearStat = (scale: number, tier: number) => roundToTens(gearStatCurve(scale, tier));

/** The total attack or health of a tier's gear: `lowest` at tier 0, `highest` at the reference tier. */
const totalAtTier = (lowest: number, highest: number, tier: number) =>
  Math.round(lowest * (highest / lowest) ** (tier / REFERENCE_GEAR_TIER));

type Shares = { readonly [slot in GearType]?: number };
/**
 * Returns a function that gives a slot its part of a tier's total, but at least 1. A weapon has
 * 1.75 of 5.6 shares, so its attack is 100 * 1.75 / 5.6 = 31 at tier 0 and 4000 * 1.75 / 5.6 =
 * 1250 at tier 18. A slot that is missing from `shares` would give NaN, so call the function only
 * for the slots listed there.
 */
const distribute = (shares: Shares, lowest: number, highest: number) => {
  const all = Object.values(shares).reduce((sum, one) => sum + one, 0);
  return (slot: GearType, tier: number) =>
    Math.max(1, Math.round((totalAtTier(lowest, highest, tier) * shares[slot]!) / all));
};
const attackOf = distribute({ [weapon]: 1.75, [gloves]: 1.45, [ring]: 1.2, [bracers]: 1.2 }, 100, 4000);
const healthOf = distribute({ [armor]: 46, [helmet]: 34, [cloak]: 30, [belt]: 22 }, 1000, 320_000);

/** From this tier on, some slots have an additional attribute. */
const EXTRA_TIER = 15;
/**
 * Returns a list that callers can spread, empty below tier 15. At tier 18, a step of 0.03 gives
 * 0.03 * 4 = 0.12.
 */
const extraAttr = (tier: number, delta: (value: number) => AttrDelta, step: number) =>
  tier >= EXTRA_TIER ? [delta(step * (tier - EXTRA_TIER + 1))] : [];

/** `step` is `tier + 1`. */
const STATS: Readonly<Record<GearType, (tier: number, step: number) => AttrDelta[]>> = {
  [weapon]: (tier, step) => [attackFlat(attackOf(weapon, tier)), defBreakBonus(0.004 * step)],
  [ring]: (tier, step) => [attackFlat(attackOf(ring, tier)), expertiseBonus(0.004 * step)],
  [helmet]: (tier, step) => [
    healthFlat(healthOf(helmet, tier)),
    blockBonus(0.003 * step),
    ...extraAttr(tier, healthBonus, 0.02),
  ],
  [armor]: (tier) => [healthFlat(healthOf(armor, tier)), ...extraAttr(tier, dmgRedBonus, 0.03)],
  [belt]: (tier, step) => [
    healthFlat(healthOf(belt, tier)),
    blockBonus(0.003 * 0.75 * step),
    ...extraAttr(tier, dmgRedBonus, 0.02),
  ],
  [boots]: (tier, step) => [
    speedFlat(roundedGearStat(0.05, tier)),
    ctrlBonus(0.004 * step),
    ...extraAttr(tier, healthBonus, 0.01),
  ],
  [cloak]: (tier, step) => [
    healthFlat(healthOf(cloak, tier)),
    dmgRedBonus(0.003 * step),
    healBonus(0.0024 * step),
  ],
  [bracers]: (tier, step) => [attackFlat(attackOf(bracers, tier)), expertiseBonus(0.004 * 1.25 * step)],
  [gloves]: (tier, step) => [
    attackFlat(attackOf(gloves, tier)),
    critBonus(0.0025 * step),
    defBreakBonus(0.004 * step),
  ],
  [shield]: (tier, step) => [
    defenseFlat(roundedGearStat(0.9, tier)),
    blockBonus(0.003 * step),
    ...extraAttr(tier, healthBonus, 0.02),
  ],
};

const SOURCES: Readonly<Record<GearType, AttrSource>> = {
  [weapon]: AttrSource.gearWeapon,
  [ring]: AttrSource.gearRing,
  [helmet]: AttrSource.gearHelmet,
  [armor]: AttrSource.gearArmor,
  [belt]: AttrSource.gearBelt,
  [boots]: AttrSource.gearBoots,
  [cloak]: AttrSource.gearCloak,
  [bracers]: AttrSource.gearBracers,
  [gloves]: AttrSource.gearGloves,
  [shield]: AttrSource.gearShield,
};
export const gearSlotAttrSource = (slot: GearType) => SOURCES[slot];

export const gearSlotStats = (slot: GearType, tier: number) =>
  withSource(SOURCES[slot], STATS[slot](tier, tier + 1));

/** The price for forging three pieces of this tier into one of the next tier. */
export const gearForgeGold = (tier: number) =>
  roundToTens(800 * (tier + 1) + 1000 * tier ** 1.5 + 2000 * Math.max(0, tier - 5) ** 3);
/**
 * A tenth of the forging price of the same tier. It also applies to tiers that can't be forged: at
 * tier 0 the formula gives 800, so identifying costs 80.
 */
export const gearIdentifyGold = (tier: number) => Math.round(gearForgeGold(tier) / 10);
