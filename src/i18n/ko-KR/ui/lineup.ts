import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: '신기',
  battleStart: '전투 시작',
  copy: '복사',
  copyTips: createTemplate('[enum:lineupType.{1}]에서 [enum:lineupType.{2}]으로 복사하여 저장'),
  edit: '편집',
  expeditionTips: 'Lv.40 이상이며 쓰러지지 않은 영웅이어야 해요.',
  selectArtifact: '신기 선택',
  training: '훈련',
  trainingDummy: '훈련용 허수아비',
  trainingStart: '훈련 시작',
};
