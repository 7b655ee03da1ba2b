/*
 * Names the selectable languages in Simplified Chinese, not in each language itself. Keys are
 * quoted because a hyphen cannot appear in a bare property name.
 */
import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': '阿拉伯语',
  'de-DE': '德语',
  'en-US': '英语',
  'es-MX': '西班牙语',
  'fil-PH': '菲律宾语',
  'fr-FR': '法语',
  'id-ID': '印尼语',
  'it-IT': '意大利语',
  'ja-JP': '日语',
  'ko-KR': '韩语',
  'ms-MY': '马来语',
  'pl-PL': '波兰语',
  'pt-BR': '葡萄牙语',
  'ro-RO': '罗马尼亚语',
  'ru-RU': '俄语',
  'th-TH': '泰语',
  'tr-TR': '土耳其语',
  'vi-VN': '越南语',
  'zh-CN': '简体中文',
  'zh-TW': '繁体中文',
};
