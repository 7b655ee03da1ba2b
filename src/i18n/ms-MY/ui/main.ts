import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Pengembaraan',
    bag: 'Tas',
    campaign: 'Kempen',
    character: 'Watak',
    hero: 'Pahlawan',
    home: 'Kota',
    social: 'Sosial',
  },
};
