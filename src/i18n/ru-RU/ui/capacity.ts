/*
 * Holds Russian texts for expanding a storage limit.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * {1} must agree with "Текущий"; "лимит экипировки" fits both templates.
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('Текущий {1}'),
  dialog: createTemplate('Расширить {1}'),
  remaining: 'Осталось расширений',
  tips: 'Мест за расширение',
};
