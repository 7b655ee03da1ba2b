import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: ['층을 클리어할 때마다 보상을, 다섯 층마다 보물을 얻어요.', '도전 횟수는 30분마다 1회 회복돼요.'],
  regenTime: '다음 회복',
  replays: '다시보기',
  replaysEmpty: '아직 이 층의 다시보기가 없어요',
  watch: '보기',
  times: '도전 횟수',
};
