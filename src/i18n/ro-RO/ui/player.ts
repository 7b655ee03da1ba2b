/*
 * Gives the Romanian texts of the player screens as one constant typed by its English counterpart,
 * so a missing or misspelt key fails to compile. The English module is imported as a type only and
 * is not loaded from here at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * The name length texts need three plural forms: 1 gives "1 caracter", 2 to 19 take `few` ("12
 * caractere"), and from 20 on `other` adds "de" ("20 de caractere"). The cycle restarts after each
 * hundred, so 101 is `few` again.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Atinge avatarul pentru a-l schimba',
  },
  crystal: {
    convert: 'Convertește în diamante',
    convertTips: 'Diamantele nu pot redeveni cristale',
  },
  deleted: '[Șters]',
  identifier: 'ID',
  leaderboardTips: 'Clasamentul arată doar jucătorii activi în ultimele 3 zile.',
  lineup: {
    tips: 'Atinge un erou pentru detalii',
  },
  me: 'Eu',
  menu: {
    add: 'Adaugă prieten',
    block: 'Blochează',
    chat: 'Chat',
    mail: 'Mesaj',
    report: 'Raportează',
    view: 'Vezi',
  },
  name: {
    change: 'Schimbă numele',
    create: {
      cardTitle: 'Creează personaj',
      submit: 'Creează',
    },
    invalid: 'Fără caractere speciale. Este permis un spațiu la mijloc.',
    label: 'Numele personajului',
    maxWidth: createTemplate(
      'Numele poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    minWidth: createTemplate(
      'Numele trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    random: 'Aleatoriu',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
