/*
 * Chinese texts for expanding a storage limit; the dialog title takes what is being expanded.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('当前 {1}'),
  dialog: createTemplate('扩展{1}'),
  remaining: '剩余扩充次数',
  tips: '每次扩充容量',
};
