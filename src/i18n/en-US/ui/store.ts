/*
 * Words the store: prices, limits, sold-out state and tab names.
 */
import { createTemplate } from '@/i18n-shared/template';
import { allowAnyKey } from '@/i18n-shared/text-tables';
/**
 * Tabs are looked up by number from 0, so 0 gives "Gold" and 9 "Battle Pass"; renumbering would
 * put names on other tabs.
 */
export const store = {
  before: createTemplate('before {1}'),
  general: {
    freeTimes: 'Free',
  },
  gold: {
    vipBonusTips: 'Amounts include your VIP bonus',
  },
  limit: 'Limit',
  purchase: 'Buy',
  soldOut: 'Sold Out',
  tabs: allowAnyKey({
    0: 'Gold',
    1: 'General',
    2: 'Daily',
    3: 'Arena',
    4: 'Expedition',
    5: 'Guild',
    6: 'Hero',
    7: 'Wheel',
    8: 'Summon',
    9: 'Battle Pass',
  }),
};
