/*
 * Provides Filipino text for expanding a storage limit.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * dialog expects the name of the thing being expanded.
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('Kasalukuyang {1}'),
  dialog: createTemplate('Palawakin ang {1}'),
  remaining: 'Natitirang Pagpapalawak',
  tips: 'Dagdag Bawat Palawak',
};
