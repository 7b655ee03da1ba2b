/*
 * Provides the Polish bounty text for sending heroes on quests, refreshing the list and speeding
 * quests up.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * quest.limit names the cap on quests in progress, not on daily refreshes.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'Darmowe odświeżenia',
  helpTips: [
    'Wysyłaj bohaterów na zlecenia i zdobywaj nagrody.',
    'Zlecenia wymagają określonej liczby gwiazdek. Dopasowani bohaterowie wykonują je szybciej.',
    'Listę zleceń możesz codziennie odświeżyć za darmo kilka razy.',
  ],
  nonMatched: 'Brak pasujących bohaterów',
  quest: {
    dialog: 'Rozpocznij zlecenie',
    limit: 'Limit zleceń w toku',
  },
  speedup: 'Przyspiesz',
};
