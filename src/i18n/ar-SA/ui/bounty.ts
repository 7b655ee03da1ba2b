/*
 * Supplies the Arabic bounty texts, all fixed strings.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * `helpTips` speaks of a limited number of free refreshes without giving the number, so changing
 * that limit needs no edit here.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'تحديث مجاني',
  helpTips: [
    'أرسل الأبطال في مهام المكافآت لكسب المكافآت.',
    'تشترط المهام عددًا من النجوم؛ والأبطال المناسبون يكملونها أسرع.',
    'حدّث قائمة المهام مجانًا عددًا محدودًا من المرات كل يوم.',
  ],
  nonMatched: 'لا يوجد أبطال مطابقون',
  quest: {
    dialog: 'بدء المهمة',
    limit: 'حد المهام النشطة',
  },
  speedup: 'تسريع',
};
