/*
 * Russian names of the main tabs, type-checked against the keys of the English table.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Приключение',
    bag: 'Сумка',
    campaign: 'Кампания',
    character: 'Персонаж',
    hero: 'Герои',
    home: 'Главная',
    social: 'Общение',
  },
};
