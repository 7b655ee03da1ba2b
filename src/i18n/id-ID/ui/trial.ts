/*
 * Indonesian text for the trials, offering a fight or a direct claim.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * Claiming directly gives a single reward, winning gives double.
 */
export const trial: typeof english.trial = {
  claimDirect: 'Klaim Cepat',
  claimHint: 'Lewati pertarungan dan klaim satu hadiah. Memakai 1 kesempatan.',
  matchHint:
    'Menang memberi hadiah ganda; kalah tidak memakai kesempatan. Lawannya punya Kekuatan Tempur yang mirip.',
  skipBattle: 'Lewati Pertarungan',
  trialExp: 'Uji EXP',
  trialGold: 'Uji Emas',
  trialHero: 'Uji Hero',
};
