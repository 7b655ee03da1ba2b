import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('prima {1}'),
  general: {
    freeTimes: 'Gratis',
  },
  gold: {
    vipBonusTips: 'Gli importi includono il bonus VIP',
  },
  limit: 'Limite',
  purchase: 'Compra',
  soldOut: 'Esaurito',
  tabs: {
    0: 'Oro',
    1: 'Generale',
    2: 'Giorno',
    3: 'Arena',
    4: 'Spediz.',
    5: 'Gilda',
    6: 'Eroi',
    7: 'Ruota',
    8: 'Evocaz.',
    9: 'Pass',
  },
};
