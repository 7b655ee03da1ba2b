/*
 * Supplies Vietnamese text for a capacity counter and its expansion dialog, using the shape of the
 * English entry.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * The annotation makes type-checking reject a key that English requires and this object lacks.
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('Hiện tại {1}'),
  dialog: createTemplate('Mở rộng {1}'),
  remaining: 'Lượt mở rộng còn lại',
  tips: 'Ô thêm mỗi lần mở rộng',
};
