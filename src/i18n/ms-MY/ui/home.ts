/*
 * Supplies the Malay labels for closing, opening and hiding names.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: 'Tutup',
    expand: 'Buka',
    hideLabels: 'Sembunyi nama',
  },
};
