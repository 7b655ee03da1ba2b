/*
 * Provides the Romanian texts of the prize wheel and its two versions, basic and premium.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The number on the button follows "×", so it needs no plural forms: 10 gives "Învârte ×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Învârte ×{1}'),
  buyLuckySilver: 'Cumpără monede de argint norocoase',
  helpTips: [
    'Folosește monede de argint norocoase sau diamante pentru a învârti.',
    'Roata premium are recompense mai bune, dar costă mai mult.',
    'Pragurile săptămânale de învârtiri aduc recompense suplimentare.',
  ],
  refreshTitle: 'Confirmă reînnoirea',
  skipAnim: 'Sari peste animație',
  weeklySpins: 'Învârtiri săptămânale',
  wheelBasic: 'De bază',
  wheelPremium: 'Premium',
};
