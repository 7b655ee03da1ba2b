import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: '안개 숲',
  2: '고목 계곡',
  3: '달빛 늪지',
  4: '용암 산맥',
  5: '빙정 성역',
  6: '폐허 고성',
  7: '천공의 잔해',
  8: '별의 유적',
};
