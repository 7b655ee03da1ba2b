import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'I-tap ang avatar para baguhin',
  },
  crystal: {
    convert: 'I-convert sa Diamante',
    convertTips: 'Hindi na maibabalik sa Kristal ang Diamante',
  },
  deleted: '[Binura]',
  identifier: 'ID',
  leaderboardTips: 'Mga manlalarong aktibo sa nakaraang 3 araw lang ang nasa leaderboard.',
  lineup: {
    tips: 'I-tap ang bayani para sa detalye',
  },
  me: 'Ako',
  menu: {
    add: 'Magdagdag ng Kaibigan',
    block: 'I-block',
    chat: 'Chat',
    mail: 'Mail',
    report: 'I-report',
    view: 'Tingnan',
  },
  name: {
    change: 'Palitan ang Pangalan',
    create: {
      cardTitle: 'Gumawa ng Karakter',
      submit: 'Gumawa',
    },
    invalid: 'Bawal ang espesyal na character. Pwede ang isang espasyo sa gitna.',
    label: 'Pangalan ng Karakter',
    maxWidth: createTemplate('Hindi maaaring lumampas sa {1} characters ang pangalan ng Character'),
    minWidth: createTemplate('Dapat hindi bababa sa {1} characters ang pangalan ng Character'),
    random: 'Random',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
