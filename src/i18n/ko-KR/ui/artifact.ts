/*
 * Contains the Korean texts for artifacts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * resetTips states that gold is the one material not returned, so it must change along with that
 * rule.
 */
export const artifact: typeof english.artifact = {
  activate: '활성화',
  helpTips: [
    '신기의 속성은 진형의 모든 영웅에게 적용돼요.',
    '신기 임무를 완료하면 신기가 열려요. 레벨과 단계를 올려 더 강하게 만드세요.',
  ],
  questList: '신기 임무',
  resetTips: '초기화하면 골드를 제외한 모든 재료를 돌려받아요',
  select: '선택',
  tier: {
    attr: createTemplate('단계 {1} 속성'),
    label: '단계',
    tips: '단계를 올리려면 필요 레벨에 도달해야 해요',
    upgrade: '단계 상승',
  },
};
