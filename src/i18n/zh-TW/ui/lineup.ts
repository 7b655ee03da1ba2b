/*
 * Lineup texts; copyTips takes the source lineup first and the target second, and tells the player
 * the copy is saved as well.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: '神器',
  battleStart: '開始戰鬥',
  copy: '複製',
  copyTips: createTemplate('從[enum:lineupType.{1}]複製到[enum:lineupType.{2}]並儲存'),
  edit: '修改',
  expeditionTips: '需40級以上，英雄未陣亡。',
  selectArtifact: '選擇神器',
  training: '訓練',
  trainingDummy: '訓練假人',
  trainingStart: '開始訓練',
};
