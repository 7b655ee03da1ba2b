/*
 * Turkish texts for the trials; `claimHint` states the cost of one attempt as fixed text, with no
 * placeholder.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Hızlı Al',
  claimHint: 'Savaşı atlayıp bir ödül alın. 1 hak harcar.',
  matchHint: 'Kazanınca çift ödül; yenilgi hak harcamaz. Rakipler benzer savaş gücündedir.',
  skipBattle: 'Savaşı Atla',
  trialExp: 'EXP Denemesi',
  trialGold: 'Altın Denemesi',
  trialHero: 'Kahraman Denemesi',
};
