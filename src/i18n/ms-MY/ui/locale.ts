import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arab',
  'de-DE': 'Jerman',
  'en-US': 'Inggris',
  'es-MX': 'Spanyol',
  'fil-PH': 'Filipina',
  'fr-FR': 'Prancis',
  'id-ID': 'Indonesia',
  'it-IT': 'Italia',
  'ja-JP': 'Jepang',
  'ko-KR': 'Korea',
  'ms-MY': 'Melayu',
  'pl-PL': 'Polandia',
  'pt-BR': 'Portugis',
  'ro-RO': 'Rumania',
  'ru-RU': 'Rusia',
  'th-TH': 'Thailand',
  'tr-TR': 'Turki',
  'vi-VN': 'Vietnam',
  'zh-CN': 'Tionghoa Sederhana',
  'zh-TW': 'Tionghoa Tradisional',
};
