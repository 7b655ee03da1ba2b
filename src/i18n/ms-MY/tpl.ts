import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1, plural, one{# hari} other{# hari}}',
  daysAgo: '{1, plural, =1 {# hari yang lalu} other {# hari yang lalu}}',
  discount: 'Diskaun {2}',
  hours: '{1, plural, one{# jam} other{# jam}}',
  level: 'Tahap {1}',
  minutes: '{1, plural, one{# minit} other{# minit}}',
  seconds: '{1, plural, one{# saat} other{# saat}}',
  star: '{1} bintang',
  tier: 'Peringkat {1}',
});
