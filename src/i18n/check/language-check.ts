/** Settings for the test of a language. They are in `check.ts` in the folder of the language. */
export interface LanguageCheck {
  /** Whether the translation is complete. If true, the test fails for each text that is still English. */
  done: boolean;
  /** Words and short texts that are the same as in English. */
  sameTexts: readonly string[];
  /** Tables that intentionally stay English, such as "httpStatus". */
  sameTables?: readonly string[];
  /** Keys of texts that intentionally are empty or have other tags than in English. */
  otherContent?: readonly string[];
}

export const UNCHECKED: LanguageCheck = { done: false, sameTexts: [] };

const checks = import.meta.glob<LanguageCheck>('../*/check.ts', { import: 'check', eager: true });

export const checkOf = (locale: string) => checks[`../${locale}/check.ts`] ?? UNCHECKED;
