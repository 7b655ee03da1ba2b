import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('vorher {1}'),
  general: {
    freeTimes: 'Kostenlos',
  },
  gold: {
    vipBonusTips: 'Mengen mit deinem VIP-Bonus',
  },
  limit: 'Limit',
  purchase: 'Kaufen',
  soldOut: 'Ausverkauft',
  tabs: {
    0: 'Gold',
    1: 'Allgemein',
    2: 'Täglich',
    3: 'Arena',
    4: 'Expedition',
    5: 'Gilde',
    6: 'Held',
    7: 'Rad',
    8: 'Beschwören',
    9: 'Battle-Pass',
  },
};
