/*
 * Gives the Romanian VIP texts; only the title takes a value, so level 3 reads "Privilegii VIP
 * nivelul 3".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Beneficii VIP',
  maxLevel: 'Nivel VIP maxim atins',
  next: 'Nivelul următor',
  previous: 'Nivelul anterior',
  title: createTemplate('Privilegii VIP nivelul {1}'),
  upgradeExp: 'EXP până la nivelul următor',
};
