import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Kostenlose Aktualisierung',
  helpTips: [
    'Schicke Helden auf Kopfgeldjagd und verdiene Belohnungen.',
    'Quests verlangen Sterne. Passende Helden erledigen sie schneller.',
    'Einige Male am Tag kannst du die Questliste kostenlos erneuern.',
  ],
  nonMatched: 'Keine passenden Helden',
  quest: {
    dialog: 'Quest starten',
    limit: 'Limit aktiver Quests',
  },
  speedup: 'Beschleunigen',
};
