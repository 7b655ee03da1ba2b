/*
 * Supplies the Italian texts for the basic and premium prize wheels and their weekly milestones.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The button takes the number of spins as its argument, so 10 gives "Gira ×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Gira ×{1}'),
  buyLuckySilver: "Compra monete d'argento fortunate",
  helpTips: [
    "Usa monete d'argento fortunate o diamanti per girare la ruota.",
    'La ruota premium ha ricompense migliori, ma ogni giro costa di più.',
    'I traguardi settimanali dei giri danno ricompense extra.',
  ],
  refreshTitle: 'Conferma rinnovo',
  skipAnim: 'Salta animazione',
  weeklySpins: 'Giri settimanali',
  wheelBasic: 'Base',
  wheelPremium: 'Premium',
};
