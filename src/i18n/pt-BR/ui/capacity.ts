import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('{1} atual'),
  dialog: createTemplate('Expandir {1}'),
  remaining: 'Expansões restantes',
  tips: 'Capacidade por expansão',
};
