/*
 * Maps locale codes to language names written in English, so de-DE reads "German". The type-only
 * import is erased when compiled and loads nothing at run time.
 */
import type { LOCALE_FILES } from '@/i18n-shared/locale-files';
import { allowAnyKey } from '@/i18n-shared/text-tables';

/**
 * The Record type ties this table to the keys of LOCALE_FILES, so a locale added there calls for a
 * name here.
 */
export const locale = allowAnyKey<Record<keyof typeof LOCALE_FILES, string>>({
  'ar-SA': 'Arabic',
  'de-DE': 'German',
  'en-US': 'English',
  'es-MX': 'Spanish',
  'fil-PH': 'Filipino',
  'fr-FR': 'French',
  'id-ID': 'Indonesian',
  'it-IT': 'Italian',
  'ja-JP': 'Japanese',
  'ko-KR': 'Korean',
  'ms-MY': 'Malay',
  'pl-PL': 'Polish',
  'pt-BR': 'Portuguese',
  'ro-RO': 'Romanian',
  'ru-RU': 'Russian',
  'th-TH': 'Thai',
  'tr-TR': 'Turkish',
  'vi-VN': 'Vietnamese',
  'zh-CN': 'Simplified Chinese',
  'zh-TW': 'Traditional Chinese',
});
