import { lookup } from '@/i18n-shared/records';
export const expedition = {
  helpTips: [
    'Choose a difficulty, then clear expedition nodes for rewards.',
    'Use supplies to restore energy, HP, or revive fallen heroes.',
  ],
  skipBattle: 'Skip Battle',
  supply: lookup({
    6: 'Restore Energy',
    7: 'Restore HP',
    8: 'Revive Hero',
  }),
};
