import type { LanguageCheck } from '../check/language-check';

/** Attributes that have no description in Japanese, because their names are clear. */
const SELF_EVIDENT = [
  'attack',
  'defense',
  'health',
  'speed',
  'block',
  'ctrl',
  'ctrlImmunity',
  'critResist',
  'damage',
  'dmgRed',
  'dmgCrit',
  'defBreak',
  'heal',
  'dmgAssassin',
  'dmgMage',
  'dmgPriest',
  'dmgRanger',
  'dmgWarrior',
  'moveSpeed',
  'strength',
  'stamina',
];

export const check: LanguageCheck = {
  done: true,
  sameTexts: ['App Store', 'Google Play', 'HP', 'ID', 'NPC', 'VIP'],
  otherContent: SELF_EVIDENT.map((name) => `attribute.${name}.desc`),
};
