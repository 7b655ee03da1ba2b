import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Na-activate',
  basic: 'Mga Basic na Reward',
  extra: 'Mga Dagdag na Reward',
};
