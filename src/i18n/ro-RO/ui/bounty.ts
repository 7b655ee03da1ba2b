import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Reînnoire gratuită',
  helpTips: [
    'Trimite eroi în misiuni pentru a câștiga recompense.',
    'Misiunile cer un anumit număr de stele; eroii potriviți le termină mai repede.',
    'Lista se poate reînnoi gratuit de câteva ori pe zi.',
  ],
  nonMatched: 'Niciun erou potrivit',
  quest: {
    dialog: 'Începe misiunea',
    limit: 'Limită misiuni active',
  },
  speedup: 'Grăbește',
};
