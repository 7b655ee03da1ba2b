/*
 * Holds the two Simplified Chinese season labels, ranking rewards and season time.
 */
import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: '排名奖励',
  seasonTime: '赛季时间',
};
