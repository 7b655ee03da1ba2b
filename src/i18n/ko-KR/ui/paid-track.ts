import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: '활성화됨',
  basic: '기본 보상',
  extra: '추가 보상',
};
