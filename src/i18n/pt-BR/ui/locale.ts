import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Árabe',
  'de-DE': 'Alemão',
  'en-US': 'Inglês',
  'es-MX': 'Espanhol',
  'fil-PH': 'Filipino (Filipinas)',
  'fr-FR': 'Francês',
  'id-ID': 'Indonésio',
  'it-IT': 'Italiano',
  'ja-JP': 'Japonês',
  'ko-KR': 'Coreano',
  'ms-MY': 'Malaio',
  'pl-PL': 'Polonês',
  'pt-BR': 'Português',
  'ro-RO': 'Romeno',
  'ru-RU': 'Russo',
  'th-TH': 'Tailandês',
  'tr-TR': 'Turco',
  'vi-VN': 'Vietnamita',
  'zh-CN': 'Chinês simplificado',
  'zh-TW': 'Chinês tradicional',
};
