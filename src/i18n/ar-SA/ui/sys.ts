/*
 * Provides the Arabic texts for connection and server states, including a countdown to the next
 * attempt.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * Without a "many" case, 11 seconds fall to "other", while 5 take "few" and 2 the exact "=2".
 */
export const sys: typeof english.sys = {
  confirmTip: 'هل أنت متأكد؟',
  disconnected: 'انقطع الاتصال',
  maintenanceRestarting: 'جارٍ إعادة تشغيل الخادم',
  reconnecting: 'جارٍ إعادة الاتصال…',
  retryCount: 'المحاولات',
  retryCountdown: createTemplate(
    'المحاولة التالية بعد {1, plural, =1 {ثانية واحدة} =2 {ثانيتين} few {# ثوانٍ} other {# ثانية}}',
  ),
  selectServer: 'اختيار الخادم',
  serverClosed: 'الخادم مغلق للصيانة.',
  serverClosedHint: 'يُرجى العودة بعد بضع دقائق.',
  serverFull: 'المملكة ممتلئة',
  serverFullHint: 'عدد المغامرين المتصلين كبير جدًا. يُرجى المحاولة بعد لحظات.',
  success: 'تم',
};
