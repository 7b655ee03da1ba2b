import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('{1} semasa'),
  dialog: createTemplate('Kembangkan {1}'),
  remaining: 'Baki Pengembangan',
  tips: 'Kapasiti setiap Pengembangan',
};
