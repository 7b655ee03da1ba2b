import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arapça',
  'de-DE': 'Almanca',
  'en-US': 'İngilizce',
  'es-MX': 'İspanyolca',
  'fil-PH': 'Filipince',
  'fr-FR': 'Fransızca',
  'id-ID': 'Endonezce',
  'it-IT': 'İtalyanca',
  'ja-JP': 'Japonca',
  'ko-KR': 'Korece',
  'ms-MY': 'Malayca',
  'pl-PL': 'Lehçe',
  'pt-BR': 'Portekizce',
  'ro-RO': 'Rumence',
  'ru-RU': 'Rusça',
  'th-TH': 'Tayca',
  'tr-TR': 'Türkçe',
  'vi-VN': 'Vietnamca',
  'zh-CN': 'Basitleştirilmiş Çince',
  'zh-TW': 'Geleneksel Çince',
};
