/*
 * Supplies the Italian texts for the trials, where a player fights for double rewards or claims a
 * single one without a battle.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Riscatto rapido',
  claimHint: 'Salta la battaglia e riscatta una ricompensa. Usa 1 tentativo.',
  matchHint:
    'Vinci per raddoppiare le ricompense; le sconfitte non consumano tentativi. Affronti formazioni di potenza simile.',
  skipBattle: 'Salta battaglia',
  trialExp: 'Prova EXP',
  trialGold: "Prova dell'oro",
  trialHero: 'Prova degli eroi',
};
