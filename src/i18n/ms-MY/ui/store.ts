/*
 * Supplies Malay text for the store, its limits and its tabs.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * Tabs are looked up by number from 0 to 9; 0 is a real tab, so a truthiness check would lose it.
 */
export const store: typeof english.store = {
  before: createTemplate('sebelum ini {1}'),
  general: {
    freeTimes: 'Percuma',
  },
  gold: {
    vipBonusTips: 'Jumlah termasuk bonus VIP anda',
  },
  limit: 'Had',
  purchase: 'Beli',
  soldOut: 'Habis',
  tabs: {
    0: 'Emas',
    1: 'Umum',
    2: 'Harian',
    3: 'Arena',
    4: 'Ekspedisi',
    5: 'Persatuan',
    6: 'Wira',
    7: 'Roda',
    8: 'Seruan',
    9: 'Pas',
  },
};
