import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('dating {1}'),
  general: {
    freeTimes: 'Libre',
  },
  gold: {
    vipBonusTips: 'Kasama na ang VIP bonus sa mga halaga',
  },
  limit: 'Limit',
  purchase: 'Bumili',
  soldOut: 'Ubos Na',
  tabs: {
    0: 'Ginto',
    1: 'General',
    2: 'Daily',
    3: 'Arena',
    4: 'Expedition',
    5: 'Guild',
    6: 'Bayani',
    7: 'Wheel',
    8: 'Summon',
    9: 'Battle Pass',
  },
};
