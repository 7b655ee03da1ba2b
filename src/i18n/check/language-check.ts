/** What the test of the tables should know of a language; `check.ts` in the language's folder tells it. */
export interface LanguageCheck {
  /** Whether everything is translated. From then on the test fails for a text that is still English. */
  done: boolean;
  /** Words and short texts that are the same as in English. */
  sameTexts: readonly string[];
  /** Whole tables left in English on purpose, such as "httpStatus". */
  sameTables?: readonly string[];
  /** Texts that differ from English in form on purpose, by the key that the test prints. */
  otherForm?: readonly string[];
}

export const UNCHECKED: LanguageCheck = { done: false, sameTexts: [] };

const checks = import.meta.glob<LanguageCheck>('../*/check.ts', { import: 'check', eager: true });

export const checkOf = (locale: string) => checks[`../${locale}/check.ts`] ?? UNCHECKED;
