/*
 * Language names written in Traditional Chinese rather than in each language itself; the two
 * Chinese entries are told apart by script.
 */
import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': '阿拉伯語',
  'de-DE': '德語',
  'en-US': '英語',
  'es-MX': '西班牙語',
  'fil-PH': '菲律賓語',
  'fr-FR': '法語',
  'id-ID': '印尼語',
  'it-IT': '義大利語',
  'ja-JP': '日語',
  'ko-KR': '韓語',
  'ms-MY': '馬來語',
  'pl-PL': '波蘭語',
  'pt-BR': '葡萄牙語',
  'ro-RO': '羅馬尼亞語',
  'ru-RU': '俄語',
  'th-TH': '泰語',
  'tr-TR': '土耳其語',
  'vi-VN': '越南語',
  'zh-CN': '簡體中文',
  'zh-TW': '繁體中文',
};
