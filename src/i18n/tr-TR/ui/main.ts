import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Macera',
    bag: 'Çanta',
    campaign: 'Sefer',
    character: 'Karakter',
    hero: 'Kahraman',
    home: 'Ana Sayfa',
    social: 'Sosyal',
  },
};
