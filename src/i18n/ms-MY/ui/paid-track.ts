/*
 * Supplies Malay labels for the active state and two reward tracks.
 */
import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Aktif',
  basic: 'Ganjaran Asas',
  extra: 'Ganjaran Tambahan',
};
