/*
 * Supplies the French trial texts; the cost of 1 attempt and the doubled reward are written out,
 * so they must follow the rules.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Récup. rapide',
  claimHint: 'Passez le combat et réclamez une récompense. Coûte 1 tentative.',
  matchHint:
    'Une victoire double les récompenses, une défaite ne coûte rien. Vos adversaires ont une puissance de combat proche.',
  skipBattle: 'Passer le combat',
  trialExp: "Épreuve d'EXP",
  trialGold: "Épreuve d'or",
  trialHero: 'Épreuve de héros',
};
