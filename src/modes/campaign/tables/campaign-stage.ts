import { ConfigTable } from '@/core/config-table';
import type { Difficulty, Quality } from '@/proto-enums';
import { type Cmd, cmdBountyPoint, cmdExp, cmdGold, cmdHeroExp } from '@/rules/commands';
import { type Cond, condAlways, condLevel } from '@/rules/conditions';
import { GAME_LIMITS } from '@/rules/game-limits';
import { campaignIdleLoot } from './campaign-loot';

export const STAGES_PER_AREA = 10;
const AREAS = 8;
const STAGES_PER_DIFFICULTY = STAGES_PER_AREA * AREAS;
/** Later stages require a minimum player level. */
const LAST_STAGE_WITHOUT_LEVEL = 50;
const BEST_QUALITY = 5;

export interface CampaignStage {
  id: number;
  /** From 1 to 8. */
  area: number;
  difficulty: Difficulty;
  /** The name of the difficulty is shown in the color of this quality. */
  quality: Quality;
  /** Id of the mob group. */
  mob: number;
  cond: Cond;
  clearGain: readonly Cmd[];
  /** The idle reward for every 5 seconds. */
  idleGain: readonly Cmd[];
  /** The additional idle reward for every 5 minutes, partly random. */
  readonly idleLoot: readonly Cmd[];
}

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
      cond: id <= LAST_STAGE_WITHOUT_LEVEL ? condAlways() : condLevel(20 + Math.floor(((id - 51) * 10) / 21)),
      clearGain: [cmdHeroExp(500 * id), cmdGold(240 * id), cmdExp(300 * id)],
      // Don't rewrite `0.35 * id` as `35 * id / 100`: the server has the same rounding errors on three stages.
      idleGain: [
        cmdHeroExp(2 + Math.floor(0.4 * id)),
        cmdGold(20 + Math.floor(0.2 * id)),
        cmdExp(1 + Math.floor(0.35 * id)),
        cmdBountyPoint(1),
      ],
      // Calculated on first use, because lists of all stages rarely need it.
      get idleLoot() {
        return (idleLoot ??= campaignIdleLoot(id));
      },
    };
  }
}
