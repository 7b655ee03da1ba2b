import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Activado',
  basic: 'Recompensas básicas',
  extra: 'Recompensas extra',
};
