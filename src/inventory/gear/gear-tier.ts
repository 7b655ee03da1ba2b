import type { GearType } from '@/proto-enums';
import { GEAR_ID_BASES } from './gear-slot';

/** For each tier, the last two digits of the gear ids: quality and star. For example, 41 is quality 4 with 1 star. */
export const GEAR_TIER_SUFFIXES = [
  1, 2, 11, 12, 21, 22, 31, 32, 33, 41, 42, 43, 44, 51, 52, 53, 54, 55, 56,
] as const;
export const TOP_GEAR_TIER = GEAR_TIER_SUFFIXES.length - 1;
/** The stats and costs of all tiers depend on this number. Don't change it when you add higher tiers. */
export const REFERENCE_GEAR_TIER = 18;

/** The lowest level of gear in each tier: 1 in tier 0, 54 in tier 1, and so on. */
export const GEAR_LEVEL_THRESHOLDS = [
  1, 54, 77, 99, 120, 145, 164, 182, 199, 215, 229, 242, 254, 255, 265, 274, 282, 289, 295,
] as const;

export const gearIdOf = (slot: GearType, tier: number) => GEAR_ID_BASES[slot] + GEAR_TIER_SUFFIXES[tier]!;

export const gearTierOf = (cfgId: number) =>
  GEAR_TIER_SUFFIXES.findIndex((suffix) => suffix === cfgId % 1000);
