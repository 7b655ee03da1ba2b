import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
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
  'zh-CN': 'Pinasimpleng Tsino',
  'zh-TW': 'Tradisyonal na Tsino',
};
