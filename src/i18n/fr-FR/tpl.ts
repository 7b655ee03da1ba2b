/*
 * Formats short French durations, levels, stars, tiers and discounts.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * discount prints its second argument and ignores the first. For days, 1 gives "1 jour" and 3
 * gives "3 jours".
 */
export const tpl = formatTemplates({
  days: '{1, plural, one {# jour} other {# jours}}',
  daysAgo: '{1, plural, =1 {il y a # jour} other {il y a # jours}}',
  discount: '-{2}',
  hours: '{1, plural, one {# heure} other {# heures}}',
  level: 'Niv. {1}',
  minutes: '{1, plural, one {# minute} other {# minutes}}',
  seconds: '{1, plural, one {# seconde} other {# secondes}}',
  star: '{1, plural, one {# étoile} other {# étoiles}}',
  tier: 'Palier {1}',
});
