/*
 * Supplies the Arabic error page texts, each with a short reason and a longer description.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * The 403 and 404 entries match the HTTP codes; `pageUnknown` asks the player to sign in again.
 */
export const error: typeof english.error = {
  page403: {
    description: 'لا تملك الأذونات اللازمة لعرض هذا المحتوى.',
    reason: 'الوصول محظور',
  },
  page404: {
    description: 'هذه الصفحة غير موجودة.',
    reason: 'الصفحة غير موجودة',
  },
  pageUnknown: {
    description: 'عذرًا، حدث خطأ في نظام التطبيق. يُرجى تسجيل الدخول مرة أخرى.',
    reason: 'خطأ في النظام',
  },
  returnToMainCity: 'عودة',
};
