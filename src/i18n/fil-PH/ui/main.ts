import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Adventure',
    bag: 'Bag',
    campaign: 'Kampanya',
    character: 'Karakter',
    hero: 'Bayani',
    home: 'Lungsod',
    social: 'Social',
  },
};
