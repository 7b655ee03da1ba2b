/*
 * Russian texts for VIP levels and their bonuses; the title takes the level as {1}.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Бонусы VIP',
  maxLevel: 'Достигнут макс. уровень VIP',
  next: 'Следующий уровень',
  previous: 'Предыдущий уровень',
  title: createTemplate('Привилегии VIP {1} уровня'),
  upgradeExp: 'Опыт до следующего уровня',
};
