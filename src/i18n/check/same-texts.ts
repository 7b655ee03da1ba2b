import type { LanguageCheck } from './language-check';

/** Names of persons, which most languages leave as they are; heroes with a speaking name have two words. */
const IS_NAME = /^(?:heroBase\.\d+|npc\.1000(?:14|20)\.0|name\..*)$/;

/** Tags and plain placeholders; what remains are words. */
const FORM = /\[[A-Za-z]+(?::[^\]]*)?\]|\{[^{}]*\}/g;

/** Whether a text that is equal to the English one is meant to be. */
export const mayStayEnglish = (key: string, text: string, { sameTexts, sameTables = [] }: LanguageCheck) =>
  !/\p{L}/u.test(text.replace(FORM, '')) ||
  (IS_NAME.test(key) && !text.includes(' ')) ||
  sameTexts.includes(text) ||
  sameTables.includes(key.split('.')[0]!);

/** A limit of "3x ATK" may be told as "300% ATK" in any language, and a discount by either of its two values. */
const ANY_FORM = [
  'buff.balanceMark.desc',
  'buff.cobweb.desc',
  'buff.darkSoul.desc',
  'buff.naturePower.desc',
  'buff.revengeMark.desc',
  'buff.soulHarm.desc',
  'discount',
  'featureType.diamondStore.desc',
];
export const hasOtherForm = (key: string, { otherForm = [] }: LanguageCheck) =>
  ANY_FORM.includes(key) || otherForm.includes(key);
