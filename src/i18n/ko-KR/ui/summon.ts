import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {소환 ×1} other {소환 ×10}}'),
  diamondSummon: '다이아몬드 소환',
  diamondSummonTip: '5성 영웅 1명을 소환하고 30포인트를 얻으시겠습니까?',
  free: '무료',
  helpTips: [
    '일반 소환은 8시간마다, 고급 소환은 하루에 한 번 무료예요.',
    '소환할 때마다 소환 조각도 얻어요. 충분히 모으면 5성 영웅을 부를 수 있어요.',
  ],
  normal: '소환',
  point: {
    diamond: '다이아몬드 소환',
    premium: '고급 소환',
    seer: '예언자 소환',
    total: '포인트',
  },
  seer: '예언자',
  seerHelpTips: [
    '예언자 소환으로 원하는 진영의 영웅을 소환할 수 있어요.',
    '예언자 유물은 소환 상점에서 영웅과 교환할 수 있어요.',
  ],
  skip: '건너뛰기',
  themed: '테마',
  themedClaimTips: '보상을 한 번이라도 받으면 시간이 끝날 때 포인트가 사라져요.',
  themedHelpTips: [
    '다이아몬드 소환 1회마다 5성 영웅과 30포인트를 얻어요.',
    '고급 소환 1회마다 1포인트를 얻어요.',
    '예언자 소환 1회마다 2포인트를 얻어요.',
    '영웅 교환 비용은 소환 상점과 같아요.',
    '빛·어둠 영웅은 빛·어둠 영웅끼리만, 나머지 진영의 영웅은 나머지 진영끼리만 교환할 수 있어요.',
  ],
  vote: '투표',
  voteHelpTips: [
    '하루에 한 번 무료로 투표할 수 있어요.',
    '다이아몬드로 한 투표는 10표로 계산돼요.',
    '가장 많은 표를 얻은 영웅이 다음 테마의 주인공이 돼요.',
  ],
  votes: '득표수',
};
