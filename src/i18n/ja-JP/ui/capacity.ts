import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('現在の{1}'),
  dialog: createTemplate('{1}を拡張'),
  remaining: '残り拡張回数',
  tips: '1回の拡張数',
};
