import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'ID',
    'NPC',
    'No restore charges left',
    'This encounter is no longer available',
    'Wave already handled',
    'Wave not found',
    'You already waved at this player today',
  ],
};
