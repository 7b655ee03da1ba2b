/*
 * Compiles short Turkish formats for durations, levels, stars and discounts in a single call.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * discount prints only its second argument, so callers still pass two. Level 12 gives "Sv. 12".
 */
export const tpl = formatTemplates({
  days: '{1, plural, one {# gün} other {# gün}}',
  daysAgo: '{1, plural, =1 {# gün önce} other {# gün önce}}',
  discount: '{2} indirim',
  hours: '{1, plural, one{# saat} other{# saat}}',
  level: 'Sv. {1}',
  minutes: '{1, plural, one{# dakika} other{# dakika}}',
  seconds: '{1, plural, one{# saniye} other{# saniye}}',
  star: '{1} yıldız',
  tier: '{1}. kademe',
});
