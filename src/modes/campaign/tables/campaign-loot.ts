import { itemAtOrLast } from '@/core/lists';
import { gearIdOf, GEAR_LEVEL_THRESHOLDS } from '@/inventory/gear/gear-tier';
import { lootCmds } from '@/inventory/loot/loot-table';
import { GEAR_TYPE_LIST, type GearType } from '@/proto-enums';
import { type Cmd, cmdAddGear, cmdRandom } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

const LAST_STAGE = GAME_LIMITS.campaign.maxLevel;
/** The highest gear tier that the campaign yields. */
const BEST_TIER = 15;
const TOP_LEVEL = GEAR_LEVEL_THRESHOLDS[BEST_TIER + 1]!;

/** Every ten stages, the gear of a slot improves by one step. Each slot starts one stage after the previous one. */
const gearSteps = (stage: number, slot: number) =>
  stage <= slot + 1 ? 0 : Math.floor((stage - slot - 2) / 10) + 1;

export function campaignGearTier(stage: number, slot: number) {
  const steps = gearSteps(stage, slot);
  if (!steps) return 0;
  const level = 1 + (steps / gearSteps(LAST_STAGE, slot)) * (TOP_LEVEL - 1);
  return GEAR_LEVEL_THRESHOLDS.slice(0, BEST_TIER + 1).findLastIndex((threshold) => threshold <= level);
}

const stageGear = (stage: number) =>
  cmdRandom(
    ...GEAR_TYPE_LIST.map((type: GearType, slot) =>
      cmdAddGear(gearIdOf(type, campaignGearTier(stage, slot))),
    ),
  );

/** Ids of loot tables, one per 30 stages. The last one applies to all later stages. 0 means no trinkets. */
const TRINKET_LOOT = [
  0, 0, 0, 220_001, 220_002, 220_003, 220_004, 220_005, 220_005, 220_005, 220_005, 220_006,
];

function materialLoot(stage: number) {
  if (stage <= 30) return 210_001;
  return stage <= 90 ? 210_002 : 210_003 + (stage % 5);
}

/** Ids of the loot tables for the idle rewards of a stage. */
export function stageLootIds(stage: number) {
  const trinkets = itemAtOrLast(TRINKET_LOOT, Math.floor(stage / 30));
  return trinkets ? [materialLoot(stage), trinkets] : [materialLoot(stage)];
}

export const campaignIdleLoot = (stage: number): Cmd[] => [
  stageGear(stage),
  ...lootCmds(...stageLootIds(stage)),
];
