/*
 * Holds three Simplified Chinese labels separating basic from extra rewards and marking
 * activation.
 */
import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: '已激活',
  basic: '基础奖励',
  extra: '额外奖励',
};
