/*
 * Settings for a language check on the Traditional Chinese texts; 'ID' and 'NPC' are whole values
 * of player.identifier and adventure.npc.
 */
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
  otherForm: ['tile.90026.desc', 'tile.90030.desc', 'tile.90027.desc', 'tile.90028.desc', 'tile.90029.desc'],
};
