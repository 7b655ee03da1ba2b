/*
 * Defines short Indonesian formats for durations, levels, stars, tiers and discounts, passed as
 * one table through formatTemplates.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Both plural branches read the same because Indonesian nouns do not change with number: 1 gives
 * "1 hari" and 5 gives "5 hari". discount prints argument 2, so its number must not be changed to
 * 1.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{# hari} other{# hari}}',
  daysAgo: '{1, plural, =1 {# hari lalu} other {# hari lalu}}',
  discount: 'Diskon {2}',
  hours: '{1, plural, one{# jam} other{# jam}}',
  level: 'Lv. {1}',
  minutes: '{1, plural, one{# menit} other{# menit}}',
  seconds: '{1, plural, one{# detik} other{# detik}}',
  star: 'Bintang {1}',
  tier: 'Tier {1}',
});
