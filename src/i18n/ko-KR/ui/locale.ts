import type * as english from '@/i18n/en-US/ui/locale';

export const locale: typeof english.locale = {
  'ar-SA': '아랍어',
  'de-DE': '독일어',
  'en-US': '영어',
  'es-MX': '스페인어',
  'fil-PH': '필리핀어',
  'fr-FR': '프랑스어',
  'id-ID': '인도네시아어',
  'it-IT': '이탈리아어',
  'ja-JP': '일본어',
  'ko-KR': '한국어',
  'ms-MY': '말레이어',
  'pl-PL': '폴란드어',
  'pt-BR': '포르투갈어',
  'ro-RO': '루마니아어',
  'ru-RU': '러시아어',
  'th-TH': '태국어',
  'tr-TR': '터키어',
  'vi-VN': '베트남어',
  'zh-CN': '중국어(간체)',
  'zh-TW': '중국어(번체)',
};
