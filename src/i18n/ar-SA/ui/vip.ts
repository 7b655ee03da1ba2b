/*
 * Holds the Arabic VIP texts; the title is a template because its level is inserted later.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'مزايا VIP',
  maxLevel: 'تم بلوغ أعلى مستوى VIP',
  next: 'المستوى التالي',
  previous: 'المستوى السابق',
  title: createTemplate('امتيازات VIP المستوى {1}'),
  upgradeExp: 'الخبرة إلى المستوى التالي',
};
