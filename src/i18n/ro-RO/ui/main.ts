import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Aventură',
    bag: 'Rucsac',
    campaign: 'Campanie',
    character: 'Personaj',
    hero: 'Eroi',
    home: 'Oraș',
    social: 'Social',
  },
};
