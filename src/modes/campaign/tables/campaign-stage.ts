import { ConfigTable } from '@/core/config-table';
import type { Difficulty, Quality } from '@/proto-enums';
import { type Cmd, cmdBountyPoint, cmdExp, cmdGold, cmdHeroExp } from '@/rules/commands';
import { type Cond, condAlways, condLevel } from '@/rules/conditions';
import { GAME_LIMITS } from '@/rules/game-limits';
import { campaignIdleLoot } from './campaign-loot';

export const STAGES_PER_AREA = 10;
const AREAS = 8;
const STAGES_PER_DIFFICULTY = STAGES_PER_AREA * AREAS;
/** Stages up to this one ask for no player level. */
const OPEN_UNTIL = 50;
const BEST_QUALITY = 5;

export interface CampaignStage {
  id: number;
  /** 1 to 8. */
  area: number;
  difficulty: Difficulty;
  /** Of the colour in which the stage shows. */
  quality: Quality;
  /** The group of enemies. */
  mob: number;
  /** Of the player, before the fight. */
  cond: Cond;
  clearGain: readonly Cmd[];
  /** For every few seconds away. */
  idleGain: readonly Cmd[];
  /** For every few minutes away, partly by chance. */
  readonly idleLoot: readonly Cmd[];
}

/** Everything about a stage follows from its number. */
export class CampaignStageConfigTable extends ConfigTable<number, CampaignStage> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.campaign.maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(id: number): CampaignStage {
    const difficulty = Math.floor((id - 1) / STAGES_PER_DIFFICULTY);
    let idleLoot: readonly Cmd[] | undefined;
    return {
      id,
      area: (Math.floor((id - 1) / STAGES_PER_AREA) % AREAS) + 1,
      difficulty,
      quality: Math.min(difficulty, BEST_QUALITY),
      mob: GAME_LIMITS.mob.campaignBase + id,
      cond: id <= OPEN_UNTIL ? condAlways() : condLevel(20 + Math.floor(((id - 51) * 10) / 21)),
      clearGain: [cmdHeroExp(500 * id), cmdGold(240 * id), cmdExp(300 * id)],
      // The server multiplies fractions too: three stages give a point less than whole numbers would.
      idleGain: [
        cmdHeroExp(2 + Math.floor(0.4 * id)),
        cmdGold(20 + Math.floor(0.2 * id)),
        cmdExp(1 + Math.floor(0.35 * id)),
        cmdBountyPoint(1),
      ],
      // Lists of all stages are common, looks into what one holds are rare.
      get idleLoot() {
        return (idleLoot ??= campaignIdleLoot(id));
      },
    };
  }
}
