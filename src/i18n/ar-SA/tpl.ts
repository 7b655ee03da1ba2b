/*
 * Builds the shared Arabic templates for durations, levels, stars and discounts.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * Exact cases such as `=2` win over the word cases. By Arabic rules 3 days takes `few`, 11 takes
 * `many` and 100 takes `other`. `daysAgo` needs يومين after its preposition, so it cannot reuse
 * `days`. `discount` reads argument 2, not 1.
 */
export const tpl = formatTemplates({
  days: '{1, plural, =0 {0 يوم} =1 {يوم واحد} =2 {يومان} few {# أيام} many {# يوماً} other {# يوم}}',
  daysAgo: 'منذ {1, plural, =0 {0 يوم} =1 {يوم واحد} =2 {يومين} few {# أيام} many {# يوماً} other {# يوم}}',
  discount: 'خصم {2}',
  hours: '{1, plural, =0 {0 ساعة} =1 {ساعة واحدة} =2 {ساعتان} few {# ساعات} many {# ساعة} other {# ساعة}}',
  level: 'المستوى {1}',
  minutes:
    '{1, plural, =0 {0 دقيقة} =1 {دقيقة واحدة} =2 {دقيقتان} few {# دقائق} many {# دقيقة} other {# دقيقة}}',
  seconds:
    '{1, plural, =0 {0 ثانية} =1 {ثانية واحدة} =2 {ثانيتان} few {# ثوانٍ} many {# ثانية} other {# ثانية}}',
  star: '{1, plural, =1 {نجمة واحدة} =2 {نجمتان} few {# نجوم} many {# نجمة} other {# نجمة}}',
  tier: 'الدرجة {1}',
});
