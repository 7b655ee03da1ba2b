/*
 * Supplies the French wheel texts, with one template among fixed strings.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The multiplication sign is part of the button text, so {1} takes the bare number: 10 gives
 * "Tourner ×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Tourner ×{1}'),
  buyLuckySilver: "Acheter des pièces d'argent porte-bonheur",
  helpTips: [
    "Tournez la roue avec des pièces d'argent porte-bonheur ou des diamants.",
    'La roue premium a de meilleurs lots, mais coûte plus cher.',
    "Les paliers de la semaine donnent d'autres récompenses.",
  ],
  refreshTitle: "Confirmer l'actualisation",
  skipAnim: "Passer l'animation",
  weeklySpins: 'Tours hebdo',
  wheelBasic: 'Basique',
  wheelPremium: 'Premium',
};
