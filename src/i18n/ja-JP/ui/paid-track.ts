import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: '有効化済み',
  basic: '基本報酬',
  extra: '追加報酬',
};
