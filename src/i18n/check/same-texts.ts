import type { LanguageCheck } from './language-check';

/** Keys of the names of heroes, players and the NPCs Gilly and Kane. */
const NAME_KEY = /^(?:heroBase\.\d+|npc\.1000(?:14|20)\.0|name\..*)$/;

/** Tags such as "[item:10017]", and placeholders such as "{1}". */
const MARKUP = /\[[A-Za-z]+(?::[^\]]*)?\]|\{[^{}]*\}/g;

/** Whether a text can be the same as in English, such as a name of one word ("Viola"). */
export const mayStayEnglish = (key: string, text: string, { sameTexts, sameTables = [] }: LanguageCheck) =>
  !/\p{L}/u.test(text.replace(MARKUP, '')) ||
  (NAME_KEY.test(key) && !text.includes(' ')) ||
  sameTexts.includes(text) ||
  sameTables.includes(key.split('.')[0]!);

/** Texts whose tags or placeholders can be different in translations: "{2}x ATK" can become "[percent:{2}] ATK". */
const FLEXIBLE_TEXTS = [
  'buff.balanceMark.desc',
  'buff.cobweb.desc',
  'buff.darkSoul.desc',
  'buff.naturePower.desc',
  'buff.revengeMark.desc',
  'buff.soulHarm.desc',
  'discount',
  'featureType.diamondStore.desc',
];
export const mayHaveOtherContent = (key: string, { otherContent = [] }: LanguageCheck) =>
  FLEXIBLE_TEXTS.includes(key) || otherContent.includes(key);
