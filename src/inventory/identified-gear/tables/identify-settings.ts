import { Quality } from '@/proto-enums';
import { weightedValues } from '@/rules/commands';

const { common, uncommon, rare, epic, legendary, artifact } = Quality;

/** How gear is identified and what becomes of its rolls. */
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
  /** The highest quality that sigils can promise. */
  identifySigilMaxQuality: epic,
  identifySigilUncommonCost: 1,
  /** At the highest tier of gear. */
  identifySigilRareMaxCost: 6,
  identifySigilEpicMaxCost: 12,
  identifySigilCostTierExponent: 2,
  /** For each quality above the promised one. */
  identifySigilHighQualityWeightRatio: 0.5,
  maxAttrCount: 6,
  /** The least that a roll of a share gives. */
  minBonusAttr: 0.0001,
  /** What the worst roll gives of the best one. */
  minRollFactor: 0.4,
  /** Up to which average of the rolls. */
  qualityFactors: {
    [common]: 0.3,
    [uncommon]: 0.54,
    [rare]: 0.74,
    [epic]: 0.9,
    [legendary]: 0.98,
    [artifact]: 1,
  },
  /** For each level of the gear. */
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
