import { Quality } from '@/proto-enums';
import { REFERENCE_GEAR_TIER } from '../gear/gear-tier';
import { IDENTIFY_SETTINGS } from './tables/identify-settings';

const GUARANTEED_QUALITIES = [Quality.uncommon, Quality.rare, Quality.epic] as const;

interface SigilOption {
  minQuality: Quality;
  /** The player pays this many sigils for each piece of gear. */
  sigilCost: number;
}

/** The qualities that sigils can guarantee for gear of this tier, with their costs. */
export function sigilTiers(tier: number): SigilOption[] {
  const { identifySigilMaxQuality, identifySigilCostTierExponent, ...costs } = IDENTIFY_SETTINGS;
  const growth = Math.min(1, tier / REFERENCE_GEAR_TIER) ** identifySigilCostTierExponent;
  const costAtTier = (maxCost: number) => Math.round(1 + (maxCost - 1) * growth);
  const costByQuality = {
    [Quality.uncommon]: costs.identifySigilUncommonCost,
    [Quality.rare]: costAtTier(costs.identifySigilRareMaxCost),
    [Quality.epic]: costAtTier(costs.identifySigilEpicMaxCost),
  };
  let previousCost = 0;
  return GUARANTEED_QUALITIES.filter((quality) => quality <= identifySigilMaxQuality).map((minQuality) => {
    previousCost = Math.max(previousCost + 1, costByQuality[minQuality]);
    return { minQuality, sigilCost: previousCost };
  });
}

/** Returns 0 if sigils can't guarantee this quality. */
export const sigilCost = (tier: number, quality: Quality) =>
  sigilTiers(tier).find(({ minQuality }) => minQuality === quality)?.sigilCost ?? 0;

/**
 * Returns the minimum quality that `count` sigils guarantee. Returns null if no quality costs exactly `count` sigils,
 * or if `requestedQuality` is a different one.
 */
export const sigilMinQuality = (count: number, tier: number, requestedQuality?: Quality | null) =>
  sigilTiers(tier).find(
    ({ minQuality, sigilCost: cost }) =>
      cost === count && (requestedQuality == null || requestedQuality === minQuality),
  )?.minQuality ?? null;

/**
 * Returns the chance of each quality that gear can get when it is identified. `minQuality` is the lowest quality that
 * the sigils allow.
 */
export function sigilQualityWeights(minQuality: Quality | null) {
  const { identifyQualityWeights, identifySigilHighQualityWeightRatio: ratio } = IDENTIFY_SETTINGS;
  if (minQuality === null) return identifyQualityWeights;
  return identifyQualityWeights
    .filter(({ value }) => value >= minQuality)
    .map(({ value, weight }) => ({
      value,
      weight: Math.max(1, Math.round(weight * ratio ** (value - minQuality))),
    }));
}

export function identifyQualityRange(count: number, tier: number, guaranteedQuality?: Quality | null) {
  const minQuality = guaranteedQuality ?? sigilMinQuality(count, tier);
  const qualities = sigilQualityWeights(minQuality).map(({ value }) => value);
  return { min: Math.min(...qualities) as Quality, max: Math.max(...qualities) as Quality };
}
