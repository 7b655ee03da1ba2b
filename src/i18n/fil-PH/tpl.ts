/*
 * Formats shared snippets for durations, discounts, levels, stars and tiers.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * discount prints only {2}, so its text must be the second argument. Plural branches match, so 3
 * gives "3 araw" whichever is chosen.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{# araw} other{# araw}}',
  daysAgo: '{1, plural, =1 {# araw ang nakalipas} other {# araw ang nakalipas}}',
  discount: '{2} Off',
  hours: '{1, plural, one{# oras} other{# oras}}',
  level: 'Lv. {1}',
  minutes: '{1, plural, one{# minuto} other{# minuto}}',
  seconds: '{1, plural, one{# segundo} other{# segundo}}',
  star: '{1}-star',
  tier: '{1}-tier',
});
