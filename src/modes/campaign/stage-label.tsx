/*
 * Builds the display names of campaign areas and stages from the translations and the stage table.
 */
import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { QualityStyle } from '@/kit/quality-style';
import { CampaignStageConfigTable, STAGES_PER_AREA } from './tables/campaign-stage';

export const areaName = (t: Translator, areaId: number) => t.cfg.campaignArea[areaId] ?? '';

/** Example: "Misty Forest (3) Easy". Empty if the stage doesn't exist. */
export function stageLabel(t: Translator, stageId: number) {
  const cfg = resolve(CampaignStageConfigTable).tryCfg(stageId);
  if (!cfg) return '';
  // Ids start at 1, so the subtraction keeps the last stage of an area at 10 instead of 0: 20
  // gives 19 % 10 + 1 = 10, and 21 gives 1.
  const place = ((cfg.id - 1) % STAGES_PER_AREA) + 1;
  return (
    <>
      {areaName(t, cfg.area)} ({place}){' '}
      <span className={QualityStyle.text(cfg.quality)}>{t.enum.difficulty[cfg.difficulty]}</span>
    </>
  );
}
