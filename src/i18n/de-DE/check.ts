/*
 * Declares German as not done and lists texts that German spells exactly as English does, such as
 * "Arena".
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: false,
  sameTexts: [
    'Arena',
    'Auto',
    'Avatar',
    'Bug',
    'Chat',
    'Expedition',
    'Feedback',
    'Gold',
    'ID',
    'Moderation',
    'Monster',
    'NPC',
    'Normal',
    'Offline',
    'Online',
    'Premium',
    'Ring',
  ],
};
