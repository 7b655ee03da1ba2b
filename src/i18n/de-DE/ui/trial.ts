/*
 * Holds the German labels and hints about trials, typed against the English table so that a
 * missing or renamed key fails to compile.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Schnell abholen',
  claimHint: 'Überspringe den Kampf und hole eine Belohnung ab. Verbraucht 1 Versuch.',
  matchHint:
    'Ein Sieg bringt doppelte Belohnungen, eine Niederlage kostet keinen Versuch. Gegner haben eine ähnliche Kampfkraft.',
  skipBattle: 'Kampf überspringen',
  trialExp: 'EP-Prüfung',
  trialGold: 'Gold-Prüfung',
  trialHero: 'Helden-Prüfung',
};
