import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Aktiviert',
  basic: 'Basis',
  extra: 'Extra',
};
