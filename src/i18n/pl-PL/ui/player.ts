/*
 * Holds the Polish text for player profiles: avatar, name, online status, crystal exchange and the
 * actions offered on another player.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * name.minWidth chooses a plural form, so 2 gives "2 znaki" and 5 "5 znaków"; maxWidth keeps
 * "znaków" because of the genitive. convertTips warns that turning crystals into diamonds cannot
 * be undone. leaderboardTips has its three-day activity window written in.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Awatar',
    description: 'Dotknij awatara, aby go zmienić',
  },
  crystal: {
    convert: 'Zamień na diamenty',
    convertTips: 'Diamentów nie można zamienić z powrotem na kryształy',
  },
  deleted: '[Usunięto]',
  identifier: 'ID',
  leaderboardTips: 'Ranking pokazuje tylko graczy aktywnych w ciągu ostatnich 3 dni.',
  lineup: {
    tips: 'Dotknij bohatera, aby zobaczyć szczegóły',
  },
  me: 'Ja',
  menu: {
    add: 'Dodaj do znajomych',
    block: 'Zablokuj',
    chat: 'Czat',
    mail: 'Napisz',
    report: 'Zgłoś',
    view: 'Zobacz',
  },
  name: {
    change: 'Zmień nazwę',
    create: {
      cardTitle: 'Utwórz postać',
      submit: 'Utwórz',
    },
    invalid: 'Znaki specjalne są niedozwolone. W środku może być jedna spacja.',
    label: 'Nazwa postaci',
    maxWidth: createTemplate('Nazwa postaci nie może przekraczać {1} znaków'),
    minWidth: createTemplate(
      'Nazwa postaci musi mieć co najmniej {1, plural, one {# znak} few {# znaki} many {# znaków} other {# znaku}}',
    ),
    random: 'Losuj',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
