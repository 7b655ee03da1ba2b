import type { I18N_EN_US } from '@/i18n/en-US';

/** Every language has the keys and kinds of the English table. */
export type LocaleTable = typeof I18N_EN_US;
/** The sections that arrive first, and those that follow. */
export type StartTexts = Omit<LocaleTable, 'cfg'>;
export type GameTexts = Pick<LocaleTable, 'cfg'>;

/**
 * The current table: its sections as properties (`t.ui.bag.title`), and a lookup by dotted path, which gives
 * the empty text when the path leads nowhere.
 */
export interface Translator extends LocaleTable {
  (path: string): unknown;
  /** What the language puts between the units of a duration; empty in Chinese, Japanese, Korean and Thai. */
  readonly space: '' | ' ';
}

/** Own properties only: a text from outside such as "constructor" finds nothing. */
export function findText(table: object, path: string): unknown {
  let value: unknown = table;
  for (const key of path.split('.')) {
    if (value === null || typeof value !== 'object' || !Object.hasOwn(value, key)) return '';
    value = (value as Record<string, unknown>)[key];
  }
  return value || '';
}
