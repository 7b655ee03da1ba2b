/*
 * Contains the Korean bounty texts; the free refresh limit is mentioned without a number, so it
 * can change freely.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: '무료 새로고침',
  helpTips: [
    '영웅을 현상금 임무에 보내 보상을 얻으세요.',
    '임무마다 성급 조건이 있어요. 조건에 맞는 영웅은 임무를 더 빨리 끝내요.',
    '임무 목록은 매일 정해진 횟수만큼 무료로 새로고침할 수 있어요.',
  ],
  nonMatched: '조건에 맞는 영웅이 없어요',
  quest: {
    dialog: '임무 시작',
    limit: '진행 임무 한도',
  },
  speedup: '가속',
};
