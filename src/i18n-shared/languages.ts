import { LOCALE_FILES } from './locale-files';
import type { GameTexts, LocaleTable, StartTexts } from './locale-table';

export type Direction = 'ltr' | 'rtl';
type Matcher = (tag: string) => boolean;
type Locale = keyof typeof LOCALE_FILES;
type Definition = readonly [dir: Direction, name: string, supports: Matcher];

export const DEFAULT_LOCALE = 'en-US';

const speaks =
  (code: string): Matcher =>
  (tag) =>
    tag === code || tag.startsWith(`${code}-`);
const oneOf =
  (...tags: string[]): Matcher =>
  (tag) =>
    tags.includes(tag);

/** The languages in the order of the selection menu. Each name is in the language itself. */
const DEFINITIONS: Readonly<Record<Locale, Definition>> = {
  'ar-SA': ['rtl', 'العربية', speaks('ar')],
  'de-DE': ['ltr', 'Deutsch', speaks('de')],
  'en-US': ['ltr', 'English', speaks('en')],
  'es-MX': ['ltr', 'Español', speaks('es')],
  'fil-PH': ['ltr', 'Filipino', speaks('fil')],
  'fr-FR': ['ltr', 'Français', speaks('fr')],
  'id-ID': ['ltr', 'Bahasa Indonesia', speaks('id')],
  'it-IT': ['ltr', 'Italiano', speaks('it')],
  'ja-JP': ['ltr', '日本語', speaks('ja')],
  'ko-KR': ['ltr', '한국어', speaks('ko')],
  'ms-MY': ['ltr', 'Bahasa Melayu', speaks('ms')],
  'pl-PL': ['ltr', 'Polski', speaks('pl')],
  'pt-BR': ['ltr', 'Português', speaks('pt')],
  'ro-RO': ['ltr', 'Română', speaks('ro')],
  'ru-RU': ['ltr', 'Русский', speaks('ru')],
  'th-TH': ['ltr', 'ไทย', speaks('th')],
  'tr-TR': ['ltr', 'Türkçe', speaks('tr')],
  'vi-VN': ['ltr', 'Tiếng Việt', speaks('vi')],
  'zh-CN': ['ltr', '简体中文', oneOf('zh-CN', 'zh-SG', 'zh')],
  'zh-TW': ['ltr', '繁體中文', oneOf('zh-TW', 'zh-HK', 'zh-MO')],
};

/** These languages write durations without spaces: "1일1시간". */
const UNSPACED = /^(?:zh|ja|ko|th)-/;

export interface Language {
  locale: string;
  dir: Direction;
  name: string;
  /** Separates the units of a duration. */
  space: '' | ' ';
  supports: Matcher;
  /** Loads the texts of the user interface. */
  loadStartTexts(): Promise<StartTexts>;
  /** Loads the names and descriptions of heroes, items and so on. The first screens don't need them. */
  loadGameTexts(): Promise<GameTexts>;
}

export const LANGUAGES: readonly Language[] = (Object.keys(DEFINITIONS) as Locale[]).map((locale) => {
  const [dir, name, supports] = DEFINITIONS[locale];
  return {
    locale,
    dir,
    name,
    space: UNSPACED.test(locale) ? '' : ' ',
    supports,
    loadStartTexts: async () => (await LOCALE_FILES[locale][0]()).start,
    loadGameTexts: async () => (await LOCALE_FILES[locale][1]()).game,
  };
});

export const resolveLanguage = (tag = '', fallback = DEFAULT_LOCALE): Language =>
  LANGUAGES.find((language) => language.supports(tag)) ??
  LANGUAGES.find((language) => language.supports(fallback))!;

export const loadTable = async (language: Language): Promise<LocaleTable> => ({
  ...(await language.loadGameTexts()),
  ...(await language.loadStartTexts()),
});
