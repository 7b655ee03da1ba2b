/*
 * Short Mexican Spanish patterns for durations, levels, stars, discounts and tiers, passed
 * together through formatTemplates.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * The plural patterns pick the noun from the number, which replaces #: 1 gives "1 día" and 3 gives
 * "3 días". discount reads {2}, the second value, so callers must keep the argument order.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{# día} other{# días}}',
  daysAgo: 'hace {1, plural, one{# día} other{# días}}',
  discount: '{2} de descuento',
  hours: '{1, plural, one{# hora} other{# horas}}',
  level: 'Nv. {1}',
  minutes: '{1, plural, one{# minuto} other{# minutos}}',
  seconds: '{1, plural, one{# segundo} other{# segundos}}',
  star: '{1, plural, one{# estrella} other{# estrellas}}',
  tier: 'Rango {1}',
});
