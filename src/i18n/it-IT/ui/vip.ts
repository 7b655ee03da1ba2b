/*
 * Supplies the Italian texts for VIP levels.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

/**
 * Only title takes an argument: 3 gives "Privilegi VIP livello 3".
 */
export const vip: typeof english.vip = {
  bonus: 'Vantaggi VIP',
  maxLevel: 'Livello VIP massimo raggiunto',
  next: 'Livello successivo',
  previous: 'Livello precedente',
  title: createTemplate('Privilegi VIP livello {1}'),
  upgradeExp: 'EXP al prossimo livello',
};
