/*
 * Words the basic and premium wheels, their costs and weekly milestones.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The button prints the spin count it is given, so 10 reads "Spin ×10".
 */
export const wheel = {
  button: createTemplate('Spin ×{1}'),
  buyLuckySilver: 'Buy Lucky Silver Coins',
  helpTips: [
    'Use Lucky Silver or Diamonds to spin for rewards.',
    'Premium wheel offers better rewards but costs more per spin.',
    'Weekly spin milestones grant extra rewards.',
  ],
  refreshTitle: 'Confirm Refresh',
  skipAnim: 'Skip Animation',
  weeklySpins: 'Weekly Spins',
  wheelBasic: 'Basic',
  wheelPremium: 'Premium',
};
