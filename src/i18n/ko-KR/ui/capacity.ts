/*
 * Contains the Korean texts for expanding capacity; the dialog title receives the expanded thing's
 * name.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('현재 {1}'),
  dialog: createTemplate('{1} 확장'),
  remaining: '남은 확장 횟수',
  tips: '1회 확장 수량',
};
