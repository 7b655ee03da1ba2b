import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Etkinleştirildi',
  basic: 'Temel Ödüller',
  extra: 'Ek Ödüller',
};
