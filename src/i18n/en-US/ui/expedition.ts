/*
 * Holds expedition wording; supply is looked up by number, so 6 gives "Restore Energy" and 8 gives
 * "Revive Hero".
 */
import { allowAnyKey } from '@/i18n-shared/text-tables';
export const expedition = {
  helpTips: [
    'Choose a difficulty, then clear expedition nodes for rewards.',
    'Use supplies to restore energy, HP, or revive fallen heroes.',
  ],
  skipBattle: 'Skip Battle',
  supply: allowAnyKey({
    6: 'Restore Energy',
    7: 'Restore HP',
    8: 'Revive Hero',
  }),
};
