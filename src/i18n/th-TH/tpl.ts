/*
 * Turns short Thai unit and level patterns into shared formatters.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

/**
 * `discount` shows only {2}, so its first argument never appears.
 */
export const tpl = formatTemplates({
  days: '{1}วัน',
  daysAgo: '{1}วันก่อน',
  discount: 'ลด{2}',
  hours: '{1}ชั่วโมง',
  level: 'เลเวล{1}',
  minutes: '{1}นาที',
  seconds: '{1}วินาที',
  star: '{1}ดาว',
  tier: 'ระดับ{1}',
});
