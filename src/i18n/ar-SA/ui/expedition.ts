/*
 * Supplies the Arabic expedition texts.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * `supply` is keyed by number: 6 restores energy, 7 restores health and 8 revives. Renumbering
 * breaks the lookup.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'اختر صعوبة، ثم اجتز مراحل الحملة الاستكشافية لكسب المكافآت.',
    'استخدم المؤن لاستعادة الطاقة أو الصحة أو لإحياء الأبطال الساقطين.',
  ],
  skipBattle: 'تخطي المعركة',
  supply: {
    6: 'استعادة الطاقة',
    7: 'استعادة الصحة',
    8: 'إحياء البطل',
  },
};
