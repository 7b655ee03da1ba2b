import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'Arabă',
  'de-DE': 'Germană',
  'en-US': 'Engleză',
  'es-MX': 'Spaniolă',
  'fil-PH': 'Filipineză',
  'fr-FR': 'Franceză',
  'id-ID': 'Indoneziană',
  'it-IT': 'Italiană',
  'ja-JP': 'Japoneză',
  'ko-KR': 'Coreeană',
  'ms-MY': 'Malaieză',
  'pl-PL': 'Poloneză',
  'pt-BR': 'Portugheză',
  'ro-RO': 'Română',
  'ru-RU': 'Rusă',
  'th-TH': 'Thailandeză',
  'tr-TR': 'Turcă',
  'vi-VN': 'Vietnameză',
  'zh-CN': 'Chineză simplificată',
  'zh-TW': 'Chineză tradițională',
};
