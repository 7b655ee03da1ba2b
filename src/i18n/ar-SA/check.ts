/*
 * Marks Arabic as done for the language check and lists six English strings under sameTexts.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Discord Reward',
    'Google Play',
    'ID',
    'Join our Discord server and claim your reward!',
    'VIP',
  ],
};
