/*
 * Formats durations, levels and other short quantities in German through templates with numbered
 * arguments.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * "vor" takes the dative, hence "3 Tage" but "vor 3 Tagen".
 */
export const tpl = formatTemplates({
  days: '{1} {1, plural, one {Tag} other {Tage}}',
  daysAgo: 'vor {1} {1, plural, one {Tag} other {Tagen}}',
  discount: '{2} Rabatt',
  hours: '{1} {1, plural, one {Stunde} other {Stunden}}',
  level: 'Stufe {1}',
  minutes: '{1} {1, plural, one {Minute} other {Minuten}}',
  seconds: '{1} {1, plural, one {Sekunde} other {Sekunden}}',
  star: '{1} {1, plural, one {Stern} other {Sterne}}',
  tier: 'Rang {1}',
});
