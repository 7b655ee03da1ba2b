import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: '순위 보상',
  seasonTime: '시즌 기간',
};
