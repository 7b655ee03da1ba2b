import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Petualangan',
    bag: 'Tas',
    campaign: 'Kampanye',
    character: 'Karakter',
    hero: 'Pahlawan',
    home: 'Kota',
    social: 'Sosial',
  },
};
