import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Wähle eine Schwierigkeit und schließe Expeditionsknoten für Belohnungen ab.',
    'Nutze Vorräte, um Energie oder LP wiederherzustellen oder gefallene Helden wiederzubeleben.',
  ],
  skipBattle: 'Kampf überspringen',
  supply: {
    6: 'Energie wiederherstellen',
    7: 'LP wiederherstellen',
    8: 'Helden wiederbeleben',
  },
};
