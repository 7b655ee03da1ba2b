import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Ativado',
  basic: 'Básicas',
  extra: 'Extras',
};
