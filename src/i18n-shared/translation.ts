import { keyPathProxy } from '@/shell/texts';
import { logger } from '@/shell/logger';
import { sleep } from '@/shell/timing';
import { DEFAULT_LOCALE, type Direction, type Language, resolveLanguage } from './languages';
import { type LocaleIntl, createLocaleIntl } from './locale-intl';
import { type LocaleTable, type Translator, findText } from './locale-table';

export interface TranslationState {
  dir: Direction;
  intl: LocaleIntl;
  /** The tag of the language; empty until the first one has loaded. */
  locale: string;
  t: Translator;
  /** Reads like the table, but gives the path of a text instead of the text. */
  tk: ReturnType<typeof keyPathProxy<LocaleTable>>;
}

/**
 * The current language for code outside the screens. Changed in place, all fields at once. Texts are there
 * once `locale` is set; nothing but the loading flame shows before.
 */
export const currentTranslation = { dir: 'ltr', locale: '' } as TranslationState;

function createTranslator(table: LocaleTable, space: Language['space']): Translator {
  return Object.assign((path: string) => findText(table, path), table, { space });
}

/** Makes a table current that is already at hand; tests set their language with it. */
export function setTranslation(table: LocaleTable, { locale, dir, space }: Language = resolveLanguage()) {
  return Object.assign(currentTranslation, {
    dir,
    intl: createLocaleIntl(locale),
    locale,
    t: createTranslator(table, space),
    tk: keyPathProxy(table),
  });
}

const PAUSES = [300, 1000, 3000];

async function fetchTable(language: Language): Promise<LocaleTable> {
  for (const pause of PAUSES) {
    try {
      return await language.load();
    } catch (error) {
      logger.warn(`The texts of ${language.locale} did not load`, error);
      await sleep(pause);
    }
  }
  return language.load();
}

async function load(language: Language): Promise<TranslationState> {
  let loaded = language;
  const table = await fetchTable(language).catch((error: unknown) => {
    if (language.locale === DEFAULT_LOCALE || currentTranslation.locale) throw error;
    loaded = resolveLanguage(DEFAULT_LOCALE);
    return fetchTable(loaded);
  });
  return latest!.language === language ? setTranslation(table, loaded) : latest!.done;
}

let latest: { language: Language; done: Promise<TranslationState> } | undefined;

/**
 * Loads a language and makes it current. When loads overlap, the language that was asked for last stays,
 * and every caller gets that one. A first language that can't be fetched gives way to English.
 */
export function loadTranslation(language: Language): Promise<TranslationState> {
  if (currentTranslation.locale === language.locale) {
    latest = { language, done: Promise.resolve(currentTranslation) };
  } else if (latest?.language !== language) {
    latest = { language, done: load(language) };
    // A failed load may be tried again.
    latest.done.catch(() => (latest = undefined));
  }
  return latest!.done;
}
