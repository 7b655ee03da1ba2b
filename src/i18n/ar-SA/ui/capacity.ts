/*
 * Supplies the Arabic texts for expanding a capacity.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * `current` ends in a feminine adjective, so {1} must be a feminine phrase such as سعة حقيبة
 * العتاد.
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('{1} الحالية'),
  dialog: createTemplate('توسيع {1}'),
  remaining: 'التوسيعات المتبقية',
  tips: 'السعة لكل توسيع',
};
