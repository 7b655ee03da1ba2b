/*
 * Polish store texts, with tab names keyed by number and one template for an earlier value.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * Tab numbers must stay put: 4 is the expedition, as in the shopType.4 reference of the Portuguese
 * item texts.
 */
export const store: typeof english.store = {
  before: createTemplate('wcześniej {1}'),
  general: {
    freeTimes: 'Darmowe',
  },
  gold: {
    vipBonusTips: 'Ilości zawierają twój bonus VIP',
  },
  limit: 'Limit',
  purchase: 'Kup',
  soldOut: 'Wyprzedane',
  tabs: {
    0: 'Monety',
    1: 'Ogólny',
    2: 'Dzienny',
    3: 'Arena',
    4: 'Wyprawa',
    5: 'Gildia',
    6: 'Bohater',
    7: 'Koło',
    8: 'Przyzwania',
    9: 'Karnet',
  },
};
