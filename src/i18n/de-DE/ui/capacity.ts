import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('Aktuelle {1}'),
  dialog: createTemplate('{1} erweitern'),
  remaining: 'Verbleibende Erweiterungen',
  tips: 'Kapazität pro Erweiterung',
};
