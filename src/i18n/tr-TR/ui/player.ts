import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Değiştirmek için avatara dokunun',
  },
  crystal: {
    convert: 'Elmasa Dönüştür',
    convertTips: 'Elmas tekrar Kristale dönüştürülemez',
  },
  deleted: '[Silindi]',
  identifier: 'ID',
  leaderboardTips: 'Sıralama yalnızca son 3 günde etkin olan oyuncuları gösterir.',
  lineup: {
    tips: 'Ayrıntılar için kahramana dokunun',
  },
  me: 'Ben',
  menu: {
    add: 'Arkadaş Ekle',
    block: 'Engelle',
    chat: 'Sohbet',
    mail: 'Posta',
    report: 'Şikâyet Et',
    view: 'Görüntüle',
  },
  name: {
    change: 'Adı Değiştir',
    create: {
      cardTitle: 'Karakter Oluştur',
      submit: 'Oluştur',
    },
    invalid: 'Özel karakterlere izin verilmez. Ortada bir boşluk olabilir.',
    label: 'Karakter Adı',
    maxWidth: createTemplate('Karakter adı {1} karakteri geçemez'),
    minWidth: createTemplate('Karakter adı en az {1} karakter olmalı'),
    random: 'Rastgele',
  },
  status: {
    offline: 'Çevrimdışı',
    online: 'Çevrimiçi',
  },
};
