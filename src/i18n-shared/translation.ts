import { deferred } from '@/core/deferred';
import { logger } from '@/core/logger';
import { keyPathProxy } from '@/core/texts';
import { sleep } from '@/core/timing';
import { loadRequiredCode } from '@/platform/lazy-code';
import { DEFAULT_LOCALE, type Direction, type Language, resolveLanguage } from './languages';
import { type LocaleIntl, createLocaleIntl } from './locale-intl';
import { type GameTexts, type LocaleTable, type StartTexts, type Translator, findText } from './locale-table';

export interface TranslationState {
  dir: Direction;
  intl: LocaleIntl;
  /** Language tag. Empty until the first language has loaded. */
  locale: string;
  t: Translator;
  /** Like `t`, but returns the path of a text instead of the text. */
  tk: ReturnType<typeof keyPathProxy<LocaleTable>>;
}

/**
 * The current language, for code outside of components. All its fields change at the same time. Only use it after
 * `locale` is set.
 */
export const currentTranslation = { dir: 'ltr', locale: '' } as TranslationState;

const RETRY_DELAYS_MS = [300, 1000, 3000];

async function loadWithRetries<T>(fetch: () => Promise<T>): Promise<T> {
  for (const delay of RETRY_DELAYS_MS) {
    try {
      return await loadRequiredCode(fetch);
    } catch (error) {
      logger.warn("Can't load texts", error);
      await sleep(delay);
    }
  }
  return fetch();
}

/**
 * The names and descriptions of heroes, items and so on. If a component reads `cfg` before they have loaded, `cfg`
 * throws a promise, and React shows a loading screen until the promise resolves.
 */
class LazyGameTexts {
  private loading?: Promise<void>;

  constructor(
    private readonly fetch: () => Promise<GameTexts>,
    private texts?: GameTexts,
  ) {}

  load(): Promise<void> {
    if (this.texts) return Promise.resolve();
    this.loading ??= loadWithRetries(this.fetch)
      .then((texts) => void (this.texts = texts))
      .finally(() => (this.loading = undefined));
    return this.loading;
  }

  get cfg() {
    if (this.texts) return this.texts.cfg;
    throw this.load();
  }
}

let gameTexts: LazyGameTexts | undefined;
const firstLanguage = deferred<void>();

/** Resolves when all texts of the current language have loaded. */
export const gameTextsReady = () => firstLanguage.promise.then(() => gameTexts!.load());

function publish({ locale, dir, space }: Language, start: StartTexts, game: LazyGameTexts) {
  const cfg = { get: () => game.cfg, enumerable: true };
  const table = Object.defineProperty({ ...start }, 'cfg', cfg) as LocaleTable;
  const lookup = (path: string) => findText(table, path);
  const t = Object.defineProperty(Object.assign(lookup, start, { space }), 'cfg', cfg) as Translator;
  gameTexts = game;
  firstLanguage.resolve();
  return Object.assign(currentTranslation, {
    dir,
    intl: createLocaleIntl(locale),
    locale,
    t,
    tk: keyPathProxy(table),
  });
}

/** Uses a table that has already been loaded, for example in tests. */
export const setTranslation = (table: LocaleTable, language: Language = resolveLanguage()) =>
  publish(language, table, new LazyGameTexts(async () => table, table));

async function load(language: Language): Promise<TranslationState> {
  let loaded = language;
  const start = await loadWithRetries(language.loadStartTexts).catch((error: unknown) => {
    if (language.locale === DEFAULT_LOCALE || currentTranslation.locale) throw error;
    loaded = resolveLanguage(DEFAULT_LOCALE);
    return loadWithRetries(loaded.loadStartTexts);
  });
  const game = new LazyGameTexts(loaded.loadGameTexts);
  // If the player changes the language, open screens need all their texts immediately.
  if (currentTranslation.locale) await game.load();
  return latest!.language === language ? publish(loaded, start, game) : latest!.done;
}

let latest: { language: Language; done: Promise<TranslationState> } | undefined;

/**
 * Loads a language and makes it the current one. If several languages are loading, the one requested last is used, and
 * all callers receive it. If the first language of a session can't be loaded, English is used until a call with `retry`.
 */
export function loadTranslation(language: Language, retry = false): Promise<TranslationState> {
  if (currentTranslation.locale === language.locale) {
    latest = { language, done: Promise.resolve(currentTranslation) };
  } else if (retry || latest?.language !== language) {
    const run = { language, done: load(language) };
    latest = run;
    // Allow a retry after a failure.
    run.done.catch(() => {
      if (latest === run) latest = undefined;
    });
  }
  return latest.done;
}
