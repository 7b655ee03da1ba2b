import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('Acum: {1}'),
  dialog: createTemplate('Extindere: {1}'),
  remaining: 'Extinderi rămase',
  tips: 'Capacitate pe extindere',
};
