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

const PAUSES = [300, 1000, 3000];

async function persist<T>(fetch: () => Promise<T>): Promise<T> {
  for (const pause of PAUSES) {
    try {
      return await loadRequiredCode(fetch);
    } catch (error) {
      logger.warn('Texts did not load', error);
      await sleep(pause);
    }
  }
  return fetch();
}

/**
 * The game's own texts follow the first screens'. A screen that reads them too early waits for them like for
 * any part of the application that still loads: React catches the promise and shows its fallback.
 */
class FollowingTexts {
  private loading?: Promise<void>;

  constructor(
    private readonly fetch: () => Promise<GameTexts>,
    private texts?: GameTexts,
  ) {}

  load(): Promise<void> {
    if (this.texts) return Promise.resolve();
    this.loading ??= persist(this.fetch)
      .then((texts) => void (this.texts = texts))
      .finally(() => (this.loading = undefined));
    return this.loading;
  }

  get cfg() {
    if (this.texts) return this.texts.cfg;
    throw this.load();
  }
}

let following: FollowingTexts | undefined;
const firstLanguage = deferred<void>();

/** Settles when every text of a language is there; the start of the game waits for it. */
export const gameTextsReady = () => firstLanguage.promise.then(() => following!.load());

function publish({ locale, dir, space }: Language, start: StartTexts, game: FollowingTexts) {
  const cfg = { get: () => game.cfg, enumerable: true };
  const table = Object.defineProperty({ ...start }, 'cfg', cfg) as LocaleTable;
  const lookup = (path: string) => findText(table, path);
  const t = Object.defineProperty(Object.assign(lookup, start, { space }), 'cfg', cfg) as Translator;
  following = game;
  firstLanguage.resolve();
  return Object.assign(currentTranslation, {
    dir,
    intl: createLocaleIntl(locale),
    locale,
    t,
    tk: keyPathProxy(table),
  });
}

/** Makes a table current that is already at hand; tests set their language with it. */
export const setTranslation = (table: LocaleTable, language: Language = resolveLanguage()) =>
  publish(language, table, new FollowingTexts(async () => table, table));

async function load(language: Language): Promise<TranslationState> {
  let loaded = language;
  const start = await persist(language.loadStart).catch((error: unknown) => {
    if (language.locale === DEFAULT_LOCALE || currentTranslation.locale) throw error;
    loaded = resolveLanguage(DEFAULT_LOCALE);
    return persist(loaded.loadStart);
  });
  const game = new FollowingTexts(loaded.loadGame);
  // Screens of the game may be open when the language changes; they must not wait for their texts.
  if (currentTranslation.locale) await game.load();
  return latest!.language === language ? publish(loaded, start, game) : latest!.done;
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
    const run = { language, done: load(language) };
    latest = run;
    // A failed load may be tried again.
    run.done.catch(() => {
      if (latest === run) latest = undefined;
    });
  }
  return latest.done;
}
