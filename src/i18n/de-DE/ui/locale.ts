import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arabisch',
  'de-DE': 'Deutsch',
  'en-US': 'Englisch',
  'es-MX': 'Spanisch',
  'fil-PH': 'Philippinisch',
  'fr-FR': 'Französisch',
  'id-ID': 'Indonesisch',
  'it-IT': 'Italienisch',
  'ja-JP': 'Japanisch',
  'ko-KR': 'Koreanisch',
  'ms-MY': 'Malaiisch',
  'pl-PL': 'Polnisch',
  'pt-BR': 'Portugiesisch',
  'ro-RO': 'Rumänisch',
  'ru-RU': 'Russisch',
  'th-TH': 'Thailändisch',
  'tr-TR': 'Türkisch',
  'vi-VN': 'Vietnamesisch',
  'zh-CN': 'Vereinfachtes Chinesisch',
  'zh-TW': 'Traditionelles Chinesisch',
};
