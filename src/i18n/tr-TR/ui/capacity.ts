import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('Şu an {1}'),
  dialog: createTemplate('Genişlet: {1}'),
  remaining: 'Kalan Genişletme',
  tips: 'Genişletme Başına Yer',
};
