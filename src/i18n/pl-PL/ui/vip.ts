/*
 * Polish texts for VIP levels and their benefits.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

/**
 * Passing 3 to title gives "Przywileje VIP poziomu 3".
 */
export const vip: typeof english.vip = {
  bonus: 'Korzyści VIP',
  maxLevel: 'Osiągnięto maksymalny poziom VIP',
  next: 'Następny poziom',
  previous: 'Poprzedni poziom',
  title: createTemplate('Przywileje VIP poziomu {1}'),
  upgradeExp: 'EXP do następnego poziomu',
};
