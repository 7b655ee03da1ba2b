import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Aventura',
    bag: 'Mochila',
    campaign: 'Campanha',
    character: 'Personagem',
    hero: 'Herói',
    home: 'Início',
    social: 'Comunidade',
  },
};
