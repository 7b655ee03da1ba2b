import { Quality } from '@/proto-enums';
import { TOP_GEAR_TIER } from '../gear/gear-tier';
import { IDENTIFY_SETTINGS } from './tables/identify-settings';

/** What sigils can promise. */
const FLOORS = [Quality.uncommon, Quality.rare, Quality.epic] as const;

interface SigilTier {
  minQuality: Quality;
  /** For each piece. */
  sigilCost: number;
}

/** The promises that can be had for gear of a tier; each costs more than the one before. */
export function sigilTiers(tier: number): SigilTier[] {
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

/** The number of sigils that promise a quality; 0 for a promise that is not to be had. */
export const sigilCost = (tier: number, floor: Quality) =>
  sigilTiers(tier).find(({ minQuality }) => minQuality === floor)?.sigilCost ?? 0;

/** What so many sigils promise; null when that is no price. */
export const sigilMinQuality = (count: number, tier: number, floor?: Quality | null) =>
  sigilTiers(tier).find(
    ({ minQuality, sigilCost: cost }) => cost === count && (floor == null || floor === minQuality),
  )?.minQuality ?? null;

/** How likely each quality is above a promised one. */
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
