import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arabo',
  'de-DE': 'Tedesco',
  'en-US': 'Inglese',
  'es-MX': 'Spagnolo',
  'fil-PH': 'Filippino',
  'fr-FR': 'Francese',
  'id-ID': 'Indonesiano',
  'it-IT': 'Italiano',
  'ja-JP': 'Giapponese',
  'ko-KR': 'Coreano',
  'ms-MY': 'Malese',
  'pl-PL': 'Polacco',
  'pt-BR': 'Portoghese',
  'ro-RO': 'Rumeno',
  'ru-RU': 'Russo',
  'th-TH': 'Thailandese',
  'tr-TR': 'Turco',
  'vi-VN': 'Vietnamita',
  'zh-CN': 'Cinese semplificato',
  'zh-TW': 'Cinese tradizionale',
};
