/*
 * Labels for reward tracks with basic and paid extra rewards.
 */
import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: '已啟用',
  basic: '基礎獎勵',
  extra: '額外獎勵',
};
