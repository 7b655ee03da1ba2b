/*
 * Provides short reusable Russian phrases for durations, levels, stars, ranks and discounts, which
 * other texts can embed, as the heroLevel condition does with [tpl:level:{level}].
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Discount reads its second argument and ignores the first.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one {# день} few {# дня} many {# дней} other {# дня}}',
  daysAgo: '{1, plural, one {# день назад} few {# дня назад} many {# дней назад} other {# дня назад}}',
  discount: 'Скидка {2}',
  hours: '{1, plural, one {# час} few {# часа} many {# часов} other {# часа}}',
  level: '{1} ур.',
  minutes: '{1, plural, one {# минута} few {# минуты} many {# минут} other {# минуты}}',
  seconds: '{1, plural, one {# секунда} few {# секунды} many {# секунд} other {# секунды}}',
  star: '{1} зв.',
  tier: '{1} ранг',
});
