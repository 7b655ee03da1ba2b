/*
 * Settings for the language check of the Mexican Spanish texts.
 */
import type { LanguageCheck } from '../check/language-check';

/**
 * The entries in sameTexts are whole texts, while those in otherContent are dotted text keys.
 */
export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Arena',
    'Auto',
    'Avatar',
    'CRIT',
    'Chat',
    'Color',
    'Filipino',
    'General',
    'Google Play',
    'ID',
    'NPC',
    'Normal',
    'Premium',
    'Stop',
    'Total',
    'VIP',
    'Zinc',
  ],
  otherContent: ['treasure.helpTips.2', 'treasure.summonBossTip'],
};
