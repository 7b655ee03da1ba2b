/*
 * Polish texts for the daily solitary dungeon, with option labels looked up by number.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * The supply keys 16 to 19 are ids, not positions, so keep them when reordering.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'Dzisiejsze piętra',
  helpTips: [
    'Loch, jego przedmioty i towary w sklepie odnawiają się codziennie.',
    'Pamiętamy twoje najwyższe piętro: każdy dzień zaczynasz 15 pięter niżej.',
  ],
  lineup: 'Wybierz bohaterów',
  lineupTip: 'Wybierz do sześciu bohaterów na dzisiejsze wyzwanie.',
  shopTip: 'Dotknij Monety Samotnego Lochu, aby uzupełnić losowy towar.',
  supply: {
    16: 'Uzupełnij',
    17: 'Przywróć energię',
    18: 'Przywróć HP',
    19: 'Zatruj bossa',
  },
};
