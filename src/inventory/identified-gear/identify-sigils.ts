import { Quality } from '@/proto-enums';
import { TOP_GEAR_TIER } from '../gear/gear-tier';
import { IDENTIFY_SETTINGS } from './tables/identify-settings';

/** The qualities that sigils can guarantee. */
const FLOORS = [Quality.uncommon, Quality.rare, Quality.epic] as const;

interface SigilOption {
  minQuality: Quality;
  /** Number of sigils per piece. */
  sigilCost: number;
}

/** The minimum qualities that sigils can guarantee for gear of this tier. Each one costs more than the previous one. */
export function sigilTiers(tier: number): SigilOption[] {
  const { identifySigilMaxQuality, identifySigilCostTierExponent, ...costs } = IDENTIFY_SETTINGS;
  const growth = (tier / TOP_GEAR_TIER) ** identifySigilCostTierExponent;
  const grown = (highest: number) => Math.round(1 + (highest - 1) * growth);
  const price = {
    [Quality.uncommon]: costs.identifySigilUncommonCost,
    [Quality.rare]: grown(costs.identifySigilRareMaxCost),
    [Quality.epic]: grown(costs.identifySigilEpicMaxCost),
  };
  let before = 0;
  return FLOORS.filter((floor) => floor <= identifySigilMaxQuality).map((minQuality) => {
    before = Math.max(before + 1, price[minQuality]);
    return { minQuality, sigilCost: before };
  });
}

/** Returns 0 if sigils can't guarantee this quality. */
export const sigilCost = (tier: number, floor: Quality) =>
  sigilTiers(tier).find(({ minQuality }) => minQuality === floor)?.sigilCost ?? 0;

/** Returns the quality that this number of sigils guarantees, or null if no quality has this price. */
export const sigilMinQuality = (count: number, tier: number, floor?: Quality | null) =>
  sigilTiers(tier).find(
    ({ minQuality, sigilCost: cost }) => cost === count && (floor == null || floor === minQuality),
  )?.minQuality ?? null;

/** The chance of each quality. Sigils exclude everything below the guaranteed quality. */
export function sigilQualityWeights(floor: Quality | null) {
  const { identifyQualityWeights, identifySigilHighQualityWeightRatio: ratio } = IDENTIFY_SETTINGS;
  if (floor === null) return identifyQualityWeights;
  return identifyQualityWeights
    .filter(({ value }) => value >= floor)
    .map(({ value, weight }) => ({
      value,
      weight: Math.max(1, Math.round(weight * ratio ** (value - floor))),
    }));
}

export function identifyQualityRange(count: number, tier: number, floor?: Quality | null) {
  const promised = floor ?? sigilMinQuality(count, tier);
  const qualities = sigilQualityWeights(promised).map(({ value }) => value);
  return { min: Math.min(...qualities) as Quality, max: Math.max(...qualities) as Quality };
}
