/*
 * Words capacity expansion; dialog names what grows, so "Gear Bag" gives "Expand Gear Bag".
 */
import { createTemplate } from '@/i18n-shared/template';

export const capacity = {
  current: createTemplate('Current {1}'),
  dialog: createTemplate('Expand {1}'),
  remaining: 'Expansions Remaining',
  tips: 'Capacity per Expansion',
};
