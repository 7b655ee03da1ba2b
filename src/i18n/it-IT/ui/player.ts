import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: "Tocca l'avatar per cambiarlo",
  },
  crystal: {
    convert: 'Converti in diamanti',
    convertTips: 'I diamanti non si riconvertono in cristalli',
  },
  deleted: '[Eliminato]',
  identifier: 'ID',
  leaderboardTips: 'La classifica mostra solo i giocatori attivi negli ultimi 3 giorni.',
  lineup: {
    tips: 'Tocca un eroe per i dettagli',
  },
  me: 'Io',
  menu: {
    add: 'Aggiungi amico',
    block: 'Blocca',
    chat: 'Chat',
    mail: 'Posta',
    report: 'Segnala',
    view: 'Vedi',
  },
  name: {
    change: 'Cambia nome',
    create: {
      cardTitle: 'Crea personaggio',
      submit: 'Crea',
    },
    invalid: 'Niente caratteri speciali. È ammesso uno spazio al centro.',
    label: 'Nome del personaggio',
    maxWidth: createTemplate('Il nome può avere al massimo {1} caratteri'),
    minWidth: createTemplate('Il nome deve avere almeno {1} caratteri'),
    random: 'Casuale',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
