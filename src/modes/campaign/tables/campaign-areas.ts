import { resolve } from '@/core/container';
import type { Difficulty, Quality } from '@/proto-enums';
import { type CampaignStage, CampaignStageConfigTable, STAGES_PER_AREA } from './campaign-stage';

/** Ten stages of one place. Each place comes again in every difficulty. */
export interface CampaignArea {
  areaId: number;
  difficulty: Difficulty;
  quality: Quality;
  cfgs: readonly CampaignStage[];
}

/** The stages by area, in the order in which they are fought. */
export class CampaignAreaIndex {
  readonly areas: readonly CampaignArea[];
  private readonly stages = resolve(CampaignStageConfigTable);

  constructor() {
    const { cfgs } = this.stages;
    this.areas = Array.from({ length: cfgs.length / STAGES_PER_AREA }, (_, index) => {
      const own = cfgs.slice(index * STAGES_PER_AREA, (index + 1) * STAGES_PER_AREA);
      const { area: areaId, difficulty, quality } = own[0]!;
      return { areaId, difficulty, quality, cfgs: own };
    });
  }

  /** None before the first stage and after the last. */
  cfg(stageId: number) {
    return this.stages.tryCfg(stageId);
  }

  areaOf(stageId: number): CampaignArea | null {
    return this.areas[Math.ceil(stageId / STAGES_PER_AREA) - 1] ?? null;
  }

  /** Of the area in which the next stage lies: past the list when all are cleared. */
  progressIndex(clearedId: number) {
    return Math.floor(clearedId / STAGES_PER_AREA);
  }
}
