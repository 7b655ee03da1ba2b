import { createTemplate } from '@/i18n-shared/template';

/** Counts, units and marks that every screen writes the same way. */
export const tpl = {
  days: createTemplate('{1, plural, one{# day} other{# days}}'),
  daysAgo: createTemplate('{1, plural, =1 {# day ago} other {# days ago}}'),
  discount: createTemplate('{2} Off'),
  fraction: createTemplate('{1}/{2}'),
  hours: createTemplate('{1, plural, one{# hour} other{# hours}}'),
  level: createTemplate('Lv. {1}'),
  minutes: createTemplate('{1, plural, one{# minute} other{# minutes}}'),
  number: createTemplate('{1, number}'),
  percent: createTemplate('{1, number, ::percent .##}'),
  seconds: createTemplate('{1, plural, one{# second} other{# seconds}}'),
  star: createTemplate('{1}-star'),
  tier: createTemplate('{1}-tier'),
  usd: createTemplate('{1, number, USD}'),
};
