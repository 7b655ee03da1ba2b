/*
 * Indonesian wording for capacity expansion; the dialog title takes what is being enlarged as {1}.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('Saat ini {1}'),
  dialog: createTemplate('Perluas {1}'),
  remaining: 'Sisa Perluasan',
  tips: 'Kapasitas per Perluasan',
};
