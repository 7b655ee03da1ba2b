/*
 * Builds the short Polish patterns for durations, discounts, levels, stars and tiers from one
 * table.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Polish needs four plural forms: for hours, 1 gives "godzina", 3 "godziny", 5 "godzin" and 1.5
 * "godziny". discount reads argument 2, not 1.
 */
export const tpl = formatTemplates({
  days: '{1, plural, one {# dzień} few {# dni} many {# dni} other {# dnia}}',
  daysAgo: '{1, plural, one {# dzień temu} few {# dni temu} many {# dni temu} other {# dnia temu}}',
  discount: '{2} taniej',
  hours: '{1, plural, one {# godzina} few {# godziny} many {# godzin} other {# godziny}}',
  level: 'Poz. {1}',
  minutes: '{1, plural, one {# minuta} few {# minuty} many {# minut} other {# minuty}}',
  seconds: '{1, plural, one {# sekunda} few {# sekundy} many {# sekund} other {# sekundy}}',
  star: '{1}★',
  tier: 'Ranga {1}',
});
