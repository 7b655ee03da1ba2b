import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1, plural, one{# day} other{# days}}',
  daysAgo: '{1, plural, =1 {# day ago} other {# days ago}}',
  discount: '{2} Off',
  hours: '{1, plural, one{# hour} other{# hours}}',
  level: 'Lv. {1}',
  minutes: '{1, plural, one{# minute} other{# minutes}}',
  seconds: '{1, plural, one{# second} other{# seconds}}',
  star: '{1}-star',
  tier: '{1}-tier',
});
