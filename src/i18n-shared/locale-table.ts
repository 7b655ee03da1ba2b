import type { I18N_EN_US } from '@/i18n/en-US';

/** All languages have the same keys as the English table. */
export type LocaleTable = typeof I18N_EN_US;
/** `StartTexts` load first, `GameTexts` later. */
export type StartTexts = Omit<LocaleTable, 'cfg'>;
export type GameTexts = Pick<LocaleTable, 'cfg'>;

/**
 * The texts of the current language, as properties (`t.ui.bag.title`) or by path (`t('ui.bag.title')`). Unknown paths
 * return an empty text.
 */
export interface Translator extends LocaleTable {
  (path: string): unknown;
  /** Separates the units of a duration. Empty in Chinese, Japanese, Korean and Thai. */
  readonly space: '' | ' ';
}

/** Only finds own properties: a path such as "constructor" returns an empty text. */
export function findText(table: object, path: string): unknown {
  let value: unknown = table;
  for (const key of path.split('.')) {
    if (value === null || typeof value !== 'object' || !Object.hasOwn(value, key)) return '';
    value = (value as Record<string, unknown>)[key];
  }
  return value || '';
}
