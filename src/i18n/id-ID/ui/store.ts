/*
 * Indonesian text for the store, with prices before a discount filled into a template.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * Tab names are keyed 0 to 9, so reordering tabs by renumbering would mislabel them.
 */
export const store: typeof english.store = {
  before: createTemplate('sebelumnya {1}'),
  general: {
    freeTimes: 'Gratis',
  },
  gold: {
    vipBonusTips: 'Jumlah sudah termasuk bonus VIP Anda',
  },
  limit: 'Batas',
  purchase: 'Beli',
  soldOut: 'Habis',
  tabs: {
    0: 'Emas',
    1: 'Umum',
    2: 'Harian',
    3: 'Arena',
    4: 'Ekspedisi',
    5: 'Guild',
    6: 'Hero',
    7: 'Roda',
    8: 'Summon',
    9: 'Pass',
  },
};
