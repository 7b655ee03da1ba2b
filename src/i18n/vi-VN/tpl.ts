/*
 * Builds the short duration, level, star and discount formats shared as one set.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Plural branches read alike because Vietnamese nouns do not inflect: 3 gives "3 ngày".
 */
export const tpl = formatTemplates({
  days: '{1, plural, one{# ngày} other{# ngày}}',
  daysAgo: '{1, plural, =1 {# ngày trước} other {# ngày trước}}',
  discount: 'Giảm {2}',
  hours: '{1, plural, one{# giờ} other{# giờ}}',
  level: 'Cấp {1}',
  minutes: '{1, plural, one{# phút} other{# phút}}',
  seconds: '{1, plural, one{# giây} other{# giây}}',
  star: '{1} sao',
  tier: 'Bậc {1}',
});
