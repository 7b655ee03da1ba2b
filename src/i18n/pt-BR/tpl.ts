/*
 * Formats small units that other texts embed: [tpl:level:{level}] in a condition with level 50
 * becomes "Nv. 50". The discount text uses only its second argument.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1, plural, one{# dia} other{# dias}}',
  daysAgo: '{1, plural, =1 {há # dia} other {há # dias}}',
  discount: '{2} de desconto',
  hours: '{1, plural, one{# hora} other{# horas}}',
  level: 'Nv. {1}',
  minutes: '{1, plural, one{# minuto} other{# minutos}}',
  seconds: '{1, plural, one{# segundo} other{# segundos}}',
  star: '{1, plural, one {# estrela} other {# estrelas}}',
  tier: 'Grau {1}',
});
