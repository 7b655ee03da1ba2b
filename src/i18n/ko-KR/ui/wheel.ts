import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('돌리기 ×{1}'),
  buyLuckySilver: '행운의 은화 구매',
  helpTips: [
    '행운의 은화나 다이아몬드로 룰렛을 돌려 보상을 받으세요.',
    '프리미엄 룰렛은 보상이 더 좋지만 비용도 더 들어요.',
    '매주 돌린 횟수에 따라 추가 보상을 받아요.',
  ],
  refreshTitle: '새로고침 확인',
  skipAnim: '연출 건너뛰기',
  weeklySpins: '이번 주 횟수',
  wheelBasic: '일반',
  wheelPremium: '프리미엄',
};
