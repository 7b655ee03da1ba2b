import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('{1} attuale'),
  dialog: createTemplate('Espandi {1}'),
  remaining: 'Espansioni rimaste',
  tips: 'Capacità per espansione',
};
