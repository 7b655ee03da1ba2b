/*
 * Maps twenty locale codes to the Vietnamese names of their languages.
 */
import type * as english from '@/i18n/en-US/ui/locale';

/**
 * The keys need quotes because of the hyphen. Chinese is told apart by script, simplified for
 * zh-CN and traditional for zh-TW.
 */
export const locale: typeof english.locale = {
  'ar-SA': 'Tiếng Ả Rập',
  'de-DE': 'Tiếng Đức',
  'en-US': 'Tiếng Anh',
  'es-MX': 'Tiếng Tây Ban Nha',
  'fil-PH': 'Tiếng Filipino',
  'fr-FR': 'Tiếng Pháp',
  'id-ID': 'Tiếng Indonesia',
  'it-IT': 'Tiếng Ý',
  'ja-JP': 'Tiếng Nhật',
  'ko-KR': 'Tiếng Hàn',
  'ms-MY': 'Tiếng Mã Lai',
  'pl-PL': 'Tiếng Ba Lan',
  'pt-BR': 'Tiếng Bồ Đào Nha',
  'ro-RO': 'Tiếng Romania',
  'ru-RU': 'Tiếng Nga',
  'th-TH': 'Tiếng Thái',
  'tr-TR': 'Tiếng Thổ Nhĩ Kỳ',
  'vi-VN': 'Tiếng Việt',
  'zh-CN': 'Tiếng Trung giản thể',
  'zh-TW': 'Tiếng Trung phồn thể',
};
