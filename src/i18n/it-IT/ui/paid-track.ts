import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Attivato',
  basic: 'Ricompense base',
  extra: 'Ricompense extra',
};
