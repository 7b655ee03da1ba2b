import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Aventura',
    bag: 'Supot',
    campaign: 'Kampanya',
    character: 'Karakter',
    hero: 'Bayani',
    home: 'Lungsod',
    social: 'Sosyal',
  },
};
