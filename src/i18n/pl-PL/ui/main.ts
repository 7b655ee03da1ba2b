/*
 * Provides the Polish names of the main navigation tabs.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Przygoda',
    bag: 'Torba',
    campaign: 'Kampania',
    character: 'Postać',
    hero: 'Bohaterowie',
    home: 'Główna',
    social: 'Kontakty',
  },
};
