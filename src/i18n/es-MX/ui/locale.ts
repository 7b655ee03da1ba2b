import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Árabe',
  'de-DE': 'Alemán',
  'en-US': 'Inglés',
  'es-MX': 'Español',
  'fil-PH': 'Filipino',
  'fr-FR': 'Francés',
  'id-ID': 'Indonesio',
  'it-IT': 'Italiano',
  'ja-JP': 'Japonés',
  'ko-KR': 'Coreano',
  'ms-MY': 'Malayo',
  'pl-PL': 'Polaco',
  'pt-BR': 'Portugués',
  'ro-RO': 'Rumano',
  'ru-RU': 'Ruso',
  'th-TH': 'Tailandés',
  'tr-TR': 'Turco',
  'vi-VN': 'Vietnamita',
  'zh-CN': 'Chino simplificado',
  'zh-TW': 'Chino tradicional',
};
