/*
 * Supplies the language names for a picker, written in Arabic and not in each language itself.
 */
import type * as english from '@/i18n/en-US/ui/locale';

/**
 * The keys are locale tags, quoted because of the hyphen. Regions are not named; the two Chinese
 * entries are told apart by script.
 */
export const locale: typeof english.locale = {
  'ar-SA': 'العربية',
  'de-DE': 'الألمانية',
  'en-US': 'الإنجليزية',
  'es-MX': 'الإسبانية',
  'fil-PH': 'الفلبينية',
  'fr-FR': 'الفرنسية',
  'id-ID': 'الإندونيسية',
  'it-IT': 'الإيطالية',
  'ja-JP': 'اليابانية',
  'ko-KR': 'الكورية',
  'ms-MY': 'الماليزية',
  'pl-PL': 'البولندية',
  'pt-BR': 'البرتغالية',
  'ro-RO': 'الرومانية',
  'ru-RU': 'الروسية',
  'th-TH': 'التايلاندية',
  'tr-TR': 'التركية',
  'vi-VN': 'الفيتنامية',
  'zh-CN': 'الصينية المبسطة',
  'zh-TW': 'الصينية التقليدية',
};
