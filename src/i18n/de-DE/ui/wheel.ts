/*
 * Holds the German texts of the prize wheel, typed against the English ones.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The button is a template: 10 gives "Drehen ×10". The tips carry no keys, so only their order
 * tells them apart.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Drehen ×{1}'),
  buyLuckySilver: 'Glückssilbermünzen kaufen',
  helpTips: [
    'Drehe das Rad mit Glückssilber oder Diamanten.',
    'Das Premium-Rad hat bessere Preise, kostet aber mehr pro Drehung.',
    'Wöchentliche Meilensteine bringen zusätzliche Belohnungen.',
  ],
  refreshTitle: 'Aktualisierung bestätigen',
  skipAnim: 'Animation überspringen',
  weeklySpins: 'Wöchentliche Spins',
  wheelBasic: 'Einfach',
  wheelPremium: 'Premium',
};
