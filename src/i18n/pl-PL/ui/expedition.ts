/*
 * Provides the Polish expedition text.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * supply is keyed by the numbers 6, 7 and 8, so the key, not the position, picks the text.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Wybierz trudność, a potem pokonuj etapy wyprawy i zdobywaj nagrody.',
    'Używaj zapasów, aby przywracać energię i HP oraz wskrzeszać poległych bohaterów.',
  ],
  skipBattle: 'Pomiń walkę',
  supply: {
    6: 'Przywróć energię',
    7: 'Przywróć HP',
    8: 'Wskrześ bohatera',
  },
};
