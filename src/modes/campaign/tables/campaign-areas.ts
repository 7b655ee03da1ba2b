import { resolve } from '@/core/container';
import type { Difficulty, Quality } from '@/proto-enums';
import { type CampaignStage, CampaignStageConfigTable, STAGES_PER_AREA } from './campaign-stage';

/** The ten stages of an area at one difficulty. Every difficulty has the same areas. */
export interface CampaignArea {
  areaId: number;
  difficulty: Difficulty;
  quality: Quality;
  cfgs: readonly CampaignStage[];
}

/** The areas in the order in which players reach them. */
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

  /** Returns null for unknown stages. */
  cfg(stageId: number) {
    return this.stages.tryCfg(stageId);
  }

  areaOf(stageId: number): CampaignArea | null {
    return this.areas[Math.ceil(stageId / STAGES_PER_AREA) - 1] ?? null;
  }

  /** The index of the next stage's area. Past the end of `areas` if all stages are cleared. */
  progressIndex(clearedId: number) {
    return Math.floor(clearedId / STAGES_PER_AREA);
  }
}
