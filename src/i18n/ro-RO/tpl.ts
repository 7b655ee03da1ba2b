import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1, plural, one {# zi} few {# zile} other {# de zile}}',
  daysAgo: '{1, plural, one {acum # zi} few {acum # zile} other {acum # de zile}}',
  discount: '{2} reducere',
  hours: '{1, plural, one {# oră} few {# ore} other {# de ore}}',
  level: 'Niv. {1}',
  minutes: '{1, plural, one {# minut} few {# minute} other {# de minute}}',
  seconds: '{1, plural, one {# secundă} few {# secunde} other {# de secunde}}',
  star: '{1, plural, one {# stea} few {# stele} other {# de stele}}',
  tier: 'Rang {1}',
});
