/*
 * Maps locale tags to language names written in Malay, not in each language itself.
 */
import type * as english from '@/i18n/en-US/ui/locale';

/**
 * Regions are dropped, so es-MX reads "Sepanyol"; the two Chinese entries differ by script.
 */
export const locale: typeof english.locale = {
  'ar-SA': 'Arab',
  'de-DE': 'Jerman',
  'en-US': 'Inggeris',
  'es-MX': 'Sepanyol',
  'fil-PH': 'Filipina',
  'fr-FR': 'Perancis',
  'id-ID': 'Indonesia',
  'it-IT': 'Itali',
  'ja-JP': 'Jepun',
  'ko-KR': 'Korea',
  'ms-MY': 'Melayu',
  'pl-PL': 'Poland',
  'pt-BR': 'Portugis',
  'ro-RO': 'Romania',
  'ru-RU': 'Rusia',
  'th-TH': 'Thai',
  'tr-TR': 'Turki',
  'vi-VN': 'Vietnam',
  'zh-CN': 'Cina Ringkas',
  'zh-TW': 'Cina Tradisional',
};
