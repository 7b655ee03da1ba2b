import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arabe',
  'de-DE': 'Allemand',
  'en-US': 'Anglais',
  'es-MX': 'Espagnol',
  'fil-PH': 'Filipino',
  'fr-FR': 'Français',
  'id-ID': 'Indonésien',
  'it-IT': 'Italien',
  'ja-JP': 'Japonais',
  'ko-KR': 'Coréen',
  'ms-MY': 'Malais',
  'pl-PL': 'Polonais',
  'pt-BR': 'Portugais',
  'ro-RO': 'Roumain',
  'ru-RU': 'Russe',
  'th-TH': 'Thaï',
  'tr-TR': 'Turc',
  'vi-VN': 'Vietnamien',
  'zh-CN': 'Chinois simplifié',
  'zh-TW': 'Chinois traditionnel',
};
