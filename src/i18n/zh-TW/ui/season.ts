/*
 * Season labels for ranking rewards and the season period.
 */
import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: '排名獎勵',
  seasonTime: '賽季時間',
};
