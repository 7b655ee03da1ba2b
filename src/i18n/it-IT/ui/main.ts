import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Avventura',
    bag: 'Borsa',
    campaign: 'Campagna',
    character: 'Profilo',
    hero: 'Eroi',
    home: 'Città',
    social: 'Social',
  },
};
