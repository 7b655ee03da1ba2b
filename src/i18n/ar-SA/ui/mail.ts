/*
 * Supplies the Arabic mail texts, with length limits as templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * The content limits follow the plural pattern of the sign-in limits: 500 takes `other` and gives
 * "500 حرف". `helpTips` fixes the 30-day automatic deletion in words, so it must follow the real
 * retention period.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate(
      'يجب ألا يتجاوز المحتوى {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    minLen: createTemplate(
      'يجب ألا يقل المحتوى عن {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
  },
  helpTips: ['يُحذف البريد الأقدم من 30 يومًا تلقائيًا. استلم المكافآت في وقتها.'],
  label: 'البريد',
  mailsEmpty: 'لا يوجد بريد',
  remove: 'حذف',
  reply: 'رد',
  sendSuccess: 'تم الإرسال بنجاح',
  sendTitle: 'إرسال بريد',
  translate: 'ترجمة',
};
