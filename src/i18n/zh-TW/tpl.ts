/*
 * Short unit templates; 折 counts tenths still paid, so 8 gives 8折, 20% off.
 */
import { formatTemplates } from '@/i18n-shared/format-templates';

export const tpl = formatTemplates({
  days: '{1}天',
  daysAgo: '{1}天前',
  discount: '{1}折',
  hours: '{1}小時',
  level: '{1}級',
  minutes: '{1}分鐘',
  seconds: '{1}秒',
  star: '{1}星',
  tier: '{1}階',
});
