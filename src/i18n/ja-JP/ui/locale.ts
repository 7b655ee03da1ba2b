import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': 'アラビア語',
  'de-DE': 'ドイツ語',
  'en-US': '英語',
  'es-MX': 'スペイン語',
  'fil-PH': 'フィリピン語',
  'fr-FR': 'フランス語',
  'id-ID': 'インドネシア語',
  'it-IT': 'イタリア語',
  'ja-JP': '日本語',
  'ko-KR': '韓国語',
  'ms-MY': 'マレー語',
  'pl-PL': 'ポーランド語',
  'pt-BR': 'ポルトガル語',
  'ro-RO': 'ルーマニア語',
  'ru-RU': 'ロシア語',
  'th-TH': 'タイ語',
  'tr-TR': 'トルコ語',
  'vi-VN': 'ベトナム語',
  'zh-CN': '中国語（簡体字）',
  'zh-TW': '中国語（繁体字）',
};
