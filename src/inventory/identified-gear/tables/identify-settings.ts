import { Quality } from '@/proto-enums';
import { weightedValues } from '@/rules/commands';

const { common, uncommon, rare, epic, legendary, artifact } = Quality;

export const IDENTIFY_SETTINGS = {
  identifyQualityWeights: weightedValues(
    [common, 6134],
    [uncommon, 2000],
    [rare, 1400],
    [epic, 400],
    [legendary, 60],
    [artifact, 6],
  ),
  identifySigilItemId: 10_026,
  /** The highest quality that sigils can guarantee. */
  identifySigilMaxQuality: epic,
  identifySigilUncommonCost: 1,
  /** Number of sigils that guarantee the quality "rare" for gear of the highest tier. Lower tiers cost less. */
  identifySigilRareMaxCost: 6,
  identifySigilEpicMaxCost: 12,
  identifySigilCostTierExponent: 2,
  /** Makes qualities above the guaranteed one less likely: 0.5 halves the chance at each step. */
  identifySigilHighQualityWeightRatio: 0.5,
  maxAttrCount: 6,
  /** The lowest value of a percentage attribute: 0.01 %. */
  minBonusAttr: 0.0001,
  /** The lowest possible amount of an attribute, as a fraction of the highest one. */
  minRollFactor: 0.4,
  /**
   * The average of the gear's random values (0 to 1) decides its quality: up to 0.3 is common, up to 0.54 uncommon, and
   * so on.
   */
  qualityFactors: {
    [common]: 0.3,
    [uncommon]: 0.54,
    [rare]: 0.74,
    [epic]: 0.9,
    [legendary]: 0.98,
    [artifact]: 1,
  },
  /** Price for unbinding gear: its level × this × both factors. */
  unbindBaseDiamond: 2,
  unbindLevelFactor: 1.2,
  unbindQualityFactors: {
    [common]: 1,
    [uncommon]: 1.5,
    [rare]: 2,
    [epic]: 3,
    [legendary]: 5,
    [artifact]: 8,
  },
};
