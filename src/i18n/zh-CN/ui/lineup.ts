/*
 * Holds Simplified Chinese lineup texts. In copyTips {1} is the source lineup and {2} the target,
 * so swapping them reverses the meaning.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: '神器',
  battleStart: '开始战斗',
  copy: '复制',
  copyTips: createTemplate('从[enum:lineupType.{1}]复制到[enum:lineupType.{2}]并保存'),
  edit: '修改',
  expeditionTips: '需40级以上，英雄未阵亡。',
  selectArtifact: '选择神器',
  training: '训练',
  trainingDummy: '训练假人',
  trainingStart: '开始训练',
};
