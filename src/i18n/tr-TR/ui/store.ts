import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('indirimden önce {1}'),
  general: {
    freeTimes: 'Ücretsiz',
  },
  gold: {
    vipBonusTips: 'Miktarlar VIP bonusunu içerir',
  },
  limit: 'Limit',
  purchase: 'Satın Al',
  soldOut: 'Tükendi',
  tabs: {
    0: 'Altın',
    1: 'Genel',
    2: 'Günlük',
    3: 'Arena',
    4: 'Keşif',
    5: 'Lonca',
    6: 'Kahraman',
    7: 'Çark',
    8: 'Çağırma',
    9: 'Savaş Bileti',
  },
};
