/*
 * Supplies the two Romanian season labels, shaped by the English ones.
 */
import type * as english from '@/i18n/en-US/ui/season';

export const season: typeof english.season = {
  rankRewards: 'Premii de clasament',
  seasonTime: 'Sezon',
};
