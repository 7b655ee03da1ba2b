/*
 * Capacity texts; dialog expects a noun, so 裝備背包 gives 擴充裝備背包.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('目前 {1}'),
  dialog: createTemplate('擴充{1}'),
  remaining: '剩餘擴充次數',
  tips: '每次擴充容量',
};
