/*
 * Maps locale codes to language names written in Polish, not in each language itself.
 */
import type * as english from '@/i18n/en-US/ui/locale';

/**
 * Regions are left out, so es-MX is just "Hiszpański"; only the two Chinese entries need a
 * qualifier.
 */
export const locale: typeof english.locale = {
  'ar-SA': 'Arabski',
  'de-DE': 'Niemiecki',
  'en-US': 'Angielski',
  'es-MX': 'Hiszpański',
  'fil-PH': 'Filipiński',
  'fr-FR': 'Francuski',
  'id-ID': 'Indonezyjski',
  'it-IT': 'Włoski',
  'ja-JP': 'Japoński',
  'ko-KR': 'Koreański',
  'ms-MY': 'Malajski',
  'pl-PL': 'Polski',
  'pt-BR': 'Portugalski',
  'ro-RO': 'Rumuński',
  'ru-RU': 'Rosyjski',
  'th-TH': 'Tajski',
  'tr-TR': 'Turecki',
  'vi-VN': 'Wietnamski',
  'zh-CN': 'Chiński uproszczony',
  'zh-TW': 'Chiński tradycyjny',
};
