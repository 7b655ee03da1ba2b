/*
 * Marks Korean as done and lists texts kept in Latin letters.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: ['App Store', 'Google Play', 'ID', 'Lv. {1}', 'NPC', 'VIP'],
};
