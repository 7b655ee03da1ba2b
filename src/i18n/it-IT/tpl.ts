/*
 * Formats durations, levels, stars and discounts as short Italian phrases, reachable from other
 * texts by key, as in [tpl:level:{level}].
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * One day gives "1 giorno" and three give "3 giorni"; discount prints its second argument and
 * ignores the first.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{# giorno} other{# giorni}}',
  daysAgo: '{1, plural, one {# giorno fa} other {# giorni fa}}',
  discount: '{2} di sconto',
  hours: '{1, plural, one{# ora} other{# ore}}',
  level: 'Lv. {1}',
  minutes: '{1, plural, one{# minuto} other{# minuti}}',
  seconds: '{1, plural, one{# secondo} other{# secondi}}',
  star: '{1, plural, one{# stella} other{# stelle}}',
  tier: 'Grado {1}',
});
