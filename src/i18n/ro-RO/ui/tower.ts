/*
 * Provides the Romanian tower texts.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * By these tips, floors 5, 10 and 15 give treasure, and four attempts take two hours to return.
 */
export const tower: typeof english.tower = {
  helpTips: [
    'Fiecare etaj trecut aduce recompense, iar fiecare al cincilea o comoară.',
    'Recuperezi o încercare la fiecare 30 de minute.',
  ],
  regenTime: 'Următoarea încercare',
  replays: 'Reluări',
  replaysEmpty: 'Nicio reluare a acestui etaj încă',
  watch: 'Privește',
  times: 'Încercări',
};
