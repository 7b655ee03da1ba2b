/*
 * Holds Filipino text for sending heroes on bounty quests, refreshing the list and speeding quests
 * up.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * nonMatched is for when no hero fits a quest.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'Libreng Refresh',
  helpTips: [
    'Ipadala ang mga bayani sa bounty quest para makakuha ng reward.',
    'May hinihinging star ang mga quest; mas mabilis ang mga tugmang bayani.',
    'Limitado ang libreng refresh ng listahan ng quest bawat araw.',
  ],
  nonMatched: 'Walang tugmang bayani',
  quest: {
    dialog: 'Simulan',
    limit: 'Limit ng Quest',
  },
  speedup: 'Pabilisin',
};
