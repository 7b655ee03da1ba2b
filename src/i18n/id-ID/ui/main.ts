/*
 * Indonesian names for the main navigation tabs; the home tab reads "Kota", city.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Petualangan',
    bag: 'Tas',
    campaign: 'Kampanye',
    character: 'Karakter',
    hero: 'Hero',
    home: 'Kota',
    social: 'Sosial',
  },
};
