/*
 * Language check settings: a done flag and three Latin-letter texts.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: ['ID', 'NPC', 'VIP'],
};
