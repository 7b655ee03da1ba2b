/*
 * Creates a random piece of identified gear, starting from its quality. The quality sets a range
 * for the sum of all attribute rolls; a sum from that range is split among a random number of
 * attributes, which are drawn separately and paired with the rolls by index. The piece is only
 * returned, so the caller has to store it.
 */
import { resolve } from '@/core/container';
import type { GearCfg } from '@/inventory/gear/tables/gear-config';
import { IdentifiedGearRules } from '@/inventory/identified-gear/identified-gear-rules';
import { sigilQualityWeights } from '@/inventory/identified-gear/identify-sigils';
import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { IdentifyAttrConfig } from '@/inventory/identified-gear/tables/identify-attrs';
import { IDENTIFY_SETTINGS } from '@/inventory/identified-gear/tables/identify-settings';
import { type Quality, ValueDeltaType } from '@/proto-enums';
import { world } from '../../world/world';

export type RolledGear = Partial<GearIdentifiedPb> & { id: string; cfgId: number };

/** Returns a random sum of attribute rolls (0 to 1 each) that gives the gear this quality. */
function randomRollSum(quality: Quality) {
  const { qualityFactors, maxAttrCount } = IDENTIFY_SETTINGS;
  // A quality starts where the one below it ends, and quality 0 starts at 0.
  const from = quality ? qualityFactors[(quality - 1) as Quality] : 0;
  const width = qualityFactors[quality] - from;
  // Don't use sums close to the limits of the quality: rounding the rolls could change the quality.
  const margin = 0.02;
  // With factors 0.5 below and 0.7 for this quality, and 6 attributes at most, the sum lies
  // between 3.024 and 4.176 instead of 3 and 4.2.
  const position = margin + world().random.fraction() * (1 - 2 * margin);
  return (from + width * position) * maxAttrCount;
}

/** Splits the sum into `count` random rolls from 0 to 1. */
function randomRolls(rollSum: number, count: number) {
  const rolls = Array.from({ length: count }, () => rollSum / count);
  // Each step moves a random part of one roll to the roll before it. The limit keeps the earlier
  // roll at 1 or less and the later one at 0 or more, and the sum doesn't change. A sum of 2.4 in
  // three rolls starts as 0.8 each, so the first step moves 0.2 at most.
  for (let index = 1; index < count; index++) {
    const available = Math.min(1 - rolls[index - 1]!, rolls[index]!);
    const change = available * world().random.fraction();
    rolls[index - 1]! += change;
    rolls[index]! -= change;
  }
  return rolls.map((roll) => Math.min(1, Math.round(roll * 10_000) / 10_000));
}

function randomAttrs(cfg: GearCfg, count: number) {
  const { required, candidates } = resolve(IdentifyAttrConfig).cfg(cfg.type);
  const left = [...candidates];
  const drawn = [...required];
  // `splice` removes what it draws, so no candidate comes up twice. Required and candidate
  // attributes together must reach `count`, because the loop ends only then.
  while (drawn.length < count) drawn.push(...left.splice(world().random.between(0, left.length - 1), 1));
  return drawn.slice(0, count);
}

/** Without `quality`, the quality is random, but at least `minQuality`. */
export function rollGear(
  cfg: GearCfg,
  playerLevel: number,
  { quality, minQuality = null }: { quality?: Quality | null; minQuality?: Quality | null } = {},
): RolledGear {
  const { random } = world();
  const rollSum = randomRollSum(
    quality ?? random.weighted(sigilQualityWeights(minQuality), ({ weight }) => weight).value,
  );
  // A roll can't exceed 1, so a sum of 3.2 needs at least 4 attributes.
  const count = random.between(Math.max(1, Math.ceil(rollSum)), IDENTIFY_SETTINGS.maxAttrCount);
  const rolls = randomRolls(rollSum, count);
  const { min, max } = IdentifiedGearRules.calcIdentifyLevelRange(cfg, playerLevel);
  return {
    id: world().nextId(),
    cfgId: cfg.id,
    level: random.between(min, max),
    locked: false,
    bound: true,
    attrs: randomAttrs(cfg, count).map((attr, index) => ({
      attr,
      delta: { type: ValueDeltaType.bonus, value: rolls[index]! },
    })),
  };
}
