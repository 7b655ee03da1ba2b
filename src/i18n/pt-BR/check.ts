/*
 * Declares how the shared language check should treat Portuguese: a status flag, a list of literal
 * texts, and a list of dotted text keys.
 */
import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    '200: OK',
    'Allegro',
    'App Store',
    'Arena',
    'Auto',
    'Avatar',
    'Bug',
    'Chat',
    'Feedback',
    'Google Play',
    'Grand Finale',
    'ID',
    'Item',
    'NPC',
    'Premium',
    'Replays',
    'Stop',
    'Total',
    'VIP',
  ],
  otherContent: ['guild.demote.tips', 'guild.promote.tips', 'treasure.helpTips.2', 'treasure.summonBossTip'],
};
