import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: '神器',
  battleStart: '戦闘開始',
  copy: 'コピー',
  copyTips: createTemplate('[enum:lineupType.{1}]から[enum:lineupType.{2}]へコピーして保存'),
  edit: '編集',
  expeditionTips: 'Lv.40以上で、倒れていない英雄が必要です。',
  selectArtifact: '神器を選択',
  training: '訓練',
  trainingDummy: '訓練用カカシ',
  trainingStart: '訓練開始',
};
