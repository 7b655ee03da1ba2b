import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: '順位報酬',
  seasonTime: 'シーズン期間',
};
