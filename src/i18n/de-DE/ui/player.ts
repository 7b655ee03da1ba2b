import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Tippe auf den Avatar zum Ändern',
  },
  crystal: {
    convert: 'In Diamanten umwandeln',
    convertTips: 'Diamanten lassen sich nicht in Kristalle zurücktauschen',
  },
  deleted: '[Gelöscht]',
  identifier: 'ID',
  leaderboardTips: 'Die Rangliste zeigt nur Spieler, die in den letzten 3 Tagen aktiv waren.',
  lineup: {
    tips: 'Tippe auf einen Helden für Details',
  },
  me: 'Ich',
  menu: {
    add: 'Freund hinzufügen',
    block: 'Blockieren',
    chat: 'Chat',
    mail: 'Post',
    report: 'Melden',
    view: 'Ansehen',
  },
  name: {
    change: 'Name ändern',
    create: {
      cardTitle: 'Charakter erstellen',
      submit: 'Erstellen',
    },
    invalid: 'Sonderzeichen sind nicht erlaubt, ein Leerzeichen in der Mitte schon.',
    label: 'Charaktername',
    maxWidth: createTemplate('Der Charaktername darf {1} Zeichen nicht überschreiten'),
    minWidth: createTemplate('Der Charaktername muss mindestens {1} Zeichen lang sein'),
    random: 'Zufällig',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
