/*
 * Marks Polish as done for the language check and lists texts spelled as in English.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'Allegro',
    'App Store',
    'Arena',
    'Auto',
    'Google Play',
    'ID',
    'Limit',
    'Offline',
    'Online',
    'Post',
    'Premium',
    'Start',
    'Stop',
    'System',
    'VIP',
  ],
};
