/*
 * Holds the Romanian shop texts, with tab names looked up by number.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * The `tabs` keys are identifiers running from 0 to 9, so reordering tabs must not renumber them.
 */
export const store: typeof english.store = {
  before: createTemplate('înainte {1}'),
  general: {
    freeTimes: 'Gratuit',
  },
  gold: {
    vipBonusTips: 'Sumele includ bonusul tău VIP',
  },
  limit: 'Limită',
  purchase: 'Cumpără',
  soldOut: 'Epuizat',
  tabs: {
    0: 'Monede',
    1: 'General',
    2: 'Zilnic',
    3: 'Arenă',
    4: 'Expediție',
    5: 'Breaslă',
    6: 'Eroi',
    7: 'Roată',
    8: 'Invocare',
    9: 'Permis',
  },
};
