/*
 * Gives the Romanian texts of the trials.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * "Încercare" means both a trial, in the three names, and an attempt, in the hints; replacing it
 * everywhere would mix them up.
 */
export const trial: typeof english.trial = {
  claimDirect: 'Revendicare rapidă',
  claimHint: 'Sari peste luptă și revendică o recompensă. Consumă 1 încercare.',
  matchHint:
    'Victoria aduce recompense duble; înfrângerile nu consumă încercări. Lupți cu formații de putere apropiată.',
  skipBattle: 'Sari peste luptă',
  trialExp: 'Încercare de EXP',
  trialGold: 'Încercare de aur',
  trialHero: 'Încercare de eroi',
};
