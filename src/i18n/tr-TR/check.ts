/*
 * Supplies the Turkish settings for the language check, as plain data.
 */
import type { LanguageCheck } from '../check/language-check';

/**
 * sameTexts lists literal texts, otherContent dotted key paths.
 */
export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Arena',
    'Avatar',
    'Google Play',
    'ID',
    'Limit',
    'NPC',
    'Normal',
    'Premium',
    'VIP',
    'VIP EXP',
  ],
  otherContent: ['guild.demote.tips', 'guild.promote.tips'],
};
