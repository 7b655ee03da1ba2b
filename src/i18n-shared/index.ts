import './format-message';

export { BuffDescLine } from './buff-desc-line';
export { formatDurationUnits, formatPercent } from './duration';
export { DEFAULT_LOCALE, LANGUAGES, type Language, resolveLanguage } from './languages';
export type { LocaleIntl } from './locale-intl';
export type { LocaleTable, Translator } from './locale-table';
export { toPlainText } from './plain-text';
export { RichText, renderLocaleValue } from './rich-text';
export { registerRichText } from './rich-text-sources';
export { createMarkupTemplate, createTemplate, type Template } from './template';
export {
  currentTranslation,
  gameTextsReady,
  loadTranslation,
  setTranslation,
  type TranslationState,
} from './translation';
export type { PublishedTranslation } from './translation-context';
export { TranslationProvider, useTranslation } from './translation-provider';
