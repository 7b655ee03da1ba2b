/*
 * Supplies the Japanese formats for durations, levels, stars, tiers and discounts.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Japanese needs no separate plural, so both branches match.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{#日} other{#日}}',
  daysAgo: '{1, plural, =1 {#日前} other {#日前}}',
  discount: '{2} OFF',
  hours: '{1, plural, one{#時間} other{#時間}}',
  level: 'Lv.{1}',
  minutes: '{1, plural, one{#分} other{#分}}',
  seconds: '{1, plural, one{#秒} other{#秒}}',
  star: '星{1}',
  tier: '{1}段階',
});
