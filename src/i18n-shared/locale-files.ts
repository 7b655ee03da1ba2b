/**
 * Each language has two modules: `start` contains the texts of the user interface, and `game` contains the names and
 * descriptions of heroes, items and so on. The build creates these modules from `src/i18n`.
 */
export const LOCALE_FILES = {
  'ar-SA': [() => import('locale:ar-SA/start'), () => import('locale:ar-SA/game')],
  'de-DE': [() => import('locale:de-DE/start'), () => import('locale:de-DE/game')],
  'en-US': [() => import('locale:en-US/start'), () => import('locale:en-US/game')],
  'es-MX': [() => import('locale:es-MX/start'), () => import('locale:es-MX/game')],
  'fil-PH': [() => import('locale:fil-PH/start'), () => import('locale:fil-PH/game')],
  'fr-FR': [() => import('locale:fr-FR/start'), () => import('locale:fr-FR/game')],
  'id-ID': [() => import('locale:id-ID/start'), () => import('locale:id-ID/game')],
  'it-IT': [() => import('locale:it-IT/start'), () => import('locale:it-IT/game')],
  'ja-JP': [() => import('locale:ja-JP/start'), () => import('locale:ja-JP/game')],
  'ko-KR': [() => import('locale:ko-KR/start'), () => import('locale:ko-KR/game')],
  'ms-MY': [() => import('locale:ms-MY/start'), () => import('locale:ms-MY/game')],
  'pl-PL': [() => import('locale:pl-PL/start'), () => import('locale:pl-PL/game')],
  'pt-BR': [() => import('locale:pt-BR/start'), () => import('locale:pt-BR/game')],
  'ro-RO': [() => import('locale:ro-RO/start'), () => import('locale:ro-RO/game')],
  'ru-RU': [() => import('locale:ru-RU/start'), () => import('locale:ru-RU/game')],
  'th-TH': [() => import('locale:th-TH/start'), () => import('locale:th-TH/game')],
  'tr-TR': [() => import('locale:tr-TR/start'), () => import('locale:tr-TR/game')],
  'vi-VN': [() => import('locale:vi-VN/start'), () => import('locale:vi-VN/game')],
  'zh-CN': [() => import('locale:zh-CN/start'), () => import('locale:zh-CN/game')],
  'zh-TW': [() => import('locale:zh-TW/start'), () => import('locale:zh-TW/game')],
} as const;
