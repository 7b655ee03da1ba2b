import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: '오늘의 층수',
  helpTips: [
    '던전과 아이템, 상점 재고는 매일 초기화돼요.',
    '최고 층이 기록되며, 매일 그보다 15층 아래에서 시작해요.',
  ],
  lineup: '영웅 선택',
  lineupTip: '오늘 도전할 영웅을 최대 6명까지 선택하세요.',
  shopTip: '던전 코인을 누르면 무작위 상품 하나가 다시 채워져요.',
  supply: {
    16: '상품 보충',
    17: '분노 회복',
    18: '생명력 회복',
    19: '독 걸기',
  },
};
