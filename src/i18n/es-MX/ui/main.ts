import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Aventura',
    bag: 'Bolsa',
    campaign: 'Campaña',
    character: 'Personaje',
    hero: 'Héroes',
    home: 'Inicio',
    social: 'Comunidad',
  },
};
