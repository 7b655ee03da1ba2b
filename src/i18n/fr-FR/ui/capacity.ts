import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('{1} à ce jour'),
  dialog: createTemplate('Étendre {1}'),
  remaining: 'Extensions restantes',
  tips: 'Capacité par extension',
};
