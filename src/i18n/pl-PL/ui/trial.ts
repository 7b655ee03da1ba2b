/*
 * Polish texts for the trials, where a player fights or claims directly.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * The hints contrast two costs: a quick claim uses one attempt, a defeat none.
 */
export const trial: typeof english.trial = {
  claimDirect: 'Szybki odbiór',
  claimHint: 'Pomiń walkę i odbierz jedną nagrodę. Zużywa 1 próbę.',
  matchHint:
    'Wygrana daje podwójne nagrody, a porażka nie zużywa prób. Przeciwnicy mają podobną siłę bojową.',
  skipBattle: 'Pomiń walkę',
  trialExp: 'Próba EXP',
  trialGold: 'Próba złota',
  trialHero: 'Próba bohaterów',
};
