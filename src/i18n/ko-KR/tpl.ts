/*
 * Formats short units such as days and levels. Both plural branches match because Korean nouns
 * don't change with number.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1, plural, one{#일} other{#일}}',
  daysAgo: '{1, plural, =1 {#일 전} other {#일 전}}',
  discount: '{2} 할인',
  hours: '{1, plural, one{#시간} other{#시간}}',
  level: 'Lv. {1}',
  minutes: '{1, plural, one{#분} other{#분}}',
  seconds: '{1, plural, one{#초} other{#초}}',
  star: '{1}성',
  tier: '{1}단계',
});
