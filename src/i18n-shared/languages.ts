import type { LocaleTable } from './locale-table';

export type Direction = 'ltr' | 'rtl';

export interface Language {
  locale: string;
  dir: Direction;
  /** The language's name in itself. */
  name: string;
  /** What stands between two words or units. */
  space: '' | ' ';
  supports(tag: string): boolean;
  /** Fetches the language's own chunk. */
  load(): Promise<LocaleTable>;
}

export const DEFAULT_LOCALE = 'en-US';

const speaks = (code: string) => (tag: string) => tag === code || tag.startsWith(`${code}-`);
const oneOf =
  (...tags: string[]) =>
  (tag: string) =>
    tags.includes(tag);

const english = () => import('@/i18n/en-US').then((module) => module.I18N_EN_US);

/** In the order of the language picker. */
export const LANGUAGES: readonly Language[] = [
  { locale: 'ar-SA', dir: 'rtl', name: 'العربية', space: ' ', supports: speaks('ar'), load: english },
  { locale: 'de-DE', dir: 'ltr', name: 'Deutsch', space: ' ', supports: speaks('de'), load: english },
  { locale: 'en-US', dir: 'ltr', name: 'English', space: ' ', supports: speaks('en'), load: english },
  { locale: 'es-MX', dir: 'ltr', name: 'Español', space: ' ', supports: speaks('es'), load: english },
  { locale: 'fil-PH', dir: 'ltr', name: 'Filipino', space: ' ', supports: speaks('fil'), load: english },
  { locale: 'fr-FR', dir: 'ltr', name: 'Français', space: ' ', supports: speaks('fr'), load: english },
  {
    locale: 'id-ID',
    dir: 'ltr',
    name: 'Bahasa Indonesia',
    space: ' ',
    supports: speaks('id'),
    load: english,
  },
  { locale: 'it-IT', dir: 'ltr', name: 'Italiano', space: ' ', supports: speaks('it'), load: english },
  { locale: 'ja-JP', dir: 'ltr', name: '日本語', space: '', supports: speaks('ja'), load: english },
  { locale: 'ko-KR', dir: 'ltr', name: '한국어', space: '', supports: speaks('ko'), load: english },
  { locale: 'ms-MY', dir: 'ltr', name: 'Bahasa Melayu', space: ' ', supports: speaks('ms'), load: english },
  { locale: 'pl-PL', dir: 'ltr', name: 'Polski', space: ' ', supports: speaks('pl'), load: english },
  { locale: 'pt-BR', dir: 'ltr', name: 'Português', space: ' ', supports: speaks('pt'), load: english },
  { locale: 'ro-RO', dir: 'ltr', name: 'Română', space: ' ', supports: speaks('ro'), load: english },
  { locale: 'ru-RU', dir: 'ltr', name: 'Русский', space: ' ', supports: speaks('ru'), load: english },
  { locale: 'th-TH', dir: 'ltr', name: 'ไทย', space: '', supports: speaks('th'), load: english },
  { locale: 'tr-TR', dir: 'ltr', name: 'Türkçe', space: ' ', supports: speaks('tr'), load: english },
  { locale: 'vi-VN', dir: 'ltr', name: 'Tiếng Việt', space: ' ', supports: speaks('vi'), load: english },
  {
    locale: 'zh-CN',
    dir: 'ltr',
    name: '简体中文',
    space: '',
    supports: oneOf('zh-CN', 'zh-SG', 'zh'),
    load: english,
  },
  {
    locale: 'zh-TW',
    dir: 'ltr',
    name: '繁體中文',
    space: '',
    supports: oneOf('zh-TW', 'zh-HK', 'zh-MO'),
    load: english,
  },
];

/** The first language that accepts the tag, else that of the fallback. */
export const resolveLanguage = (tag = '', fallback = DEFAULT_LOCALE): Language =>
  LANGUAGES.find((language) => language.supports(tag)) ??
  LANGUAGES.find((language) => language.supports(fallback))!;
