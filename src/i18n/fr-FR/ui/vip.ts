/*
 * Supplies the French VIP texts; only the title is a template, where level 3 gives "Avantages VIP
 * niveau 3".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Avantages VIP',
  maxLevel: 'Niveau VIP maximum atteint',
  next: 'Niveau suivant',
  previous: 'Niveau précédent',
  title: createTemplate('Avantages VIP niveau {1}'),
  upgradeExp: "EXP jusqu'au prochain niveau",
};
