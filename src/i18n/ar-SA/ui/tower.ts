/*
 * Contains the Arabic tower texts; by the tips, two attempts take 60 minutes to return.
 */
import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: ['يمنح كل طابق تجتازه مكافآت، وكل خامس طابق كنزًا.', 'تستعيد محاولة واحدة كل 30 دقيقة.'],
  regenTime: 'المحاولة التالية',
  replays: 'الإعادات',
  replaysEmpty: 'لا توجد إعادات لهذا الطابق بعد',
  watch: 'مشاهدة',
  times: 'المحاولات',
};
