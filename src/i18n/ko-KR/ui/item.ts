import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: '보상 미리보기',
  heroShard: {
    desc: createTemplate('조각 {1}개를 모으면 {2} 소환'),
    name: createTemplate('{1} 조각'),
  },
  possibleGain: '획득 가능한 보상',
  selectGain: '보상 선택',
  use: '사용',
};
