import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: 'Premi classifica',
  seasonTime: 'Stagione',
};
