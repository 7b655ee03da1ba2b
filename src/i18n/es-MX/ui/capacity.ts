/*
 * Mexican Spanish texts for expanding storage; {1} in dialog is the thing being expanded, giving
 * for example "Expandir Bolsa de equipo".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

export const capacity: typeof english.capacity = {
  current: createTemplate('{1} actual'),
  dialog: createTemplate('Expandir {1}'),
  remaining: 'Expansiones restantes',
  tips: 'Capacidad por expansión',
};
