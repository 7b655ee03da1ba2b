/*
 * Supplies the Malay captions for the main tabs, keyed by tab name.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Pengembaraan',
    bag: 'Beg',
    campaign: 'Kempen',
    character: 'Watak',
    hero: 'Wira',
    home: 'Kota',
    social: 'Sosial',
  },
};
