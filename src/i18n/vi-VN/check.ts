/*
 * Declares Vietnamese done and lists strings, such as "Auto" and "CRIT", that its tables use in
 * their English form.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'Allegro',
    'App Store',
    'Auto',
    'Battle Pass',
    'CRIT',
    'Chat',
    'Codex',
    'Discord Reward',
    'Email',
    'Google Play',
    'HP',
    'ID',
    'Join our Discord server and claim your reward!',
    'Malachite',
    'Media',
    'NPC',
    'Offline',
    'Online',
    'VIP',
  ],
};
