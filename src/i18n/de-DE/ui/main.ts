import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Abenteuer',
    bag: 'Tasche',
    campaign: 'Kampagne',
    character: 'Charakter',
    hero: 'Helden',
    home: 'Stadt',
    social: 'Soziales',
  },
};
