import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Aventure',
    bag: 'Sac',
    campaign: 'Campagne',
    character: 'Perso',
    hero: 'Héros',
    home: 'Accueil',
    social: 'Social',
  },
};
