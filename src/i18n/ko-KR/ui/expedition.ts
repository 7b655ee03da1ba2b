import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    '난이도를 고르고 원정 스테이지를 클리어해 보상을 얻으세요.',
    '보급품으로 분노와 생명력을 회복하거나 쓰러진 영웅을 부활시킬 수 있어요.',
  ],
  skipBattle: '전투 건너뛰기',
  supply: {
    6: '분노 회복',
    7: '생명력 회복',
    8: '영웅 부활',
  },
};
