/*
 * Provides the Arabic texts for verification codes and password fields, nested exactly as the
 * English type demands.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'صيغة رمز التحقق غير صالحة',
    sent: 'تم إرسال رمز التحقق',
  },
  confirmPassword: 'تأكيد كلمة المرور',
  currentPassword: {
    label: 'كلمة المرور الحالية',
    placeholder: 'أدخل كلمة المرور الحالية',
  },
  password: 'كلمة المرور',
  resendCode: 'إعادة إرسال الرمز',
  sendCode: 'إرسال الرمز',
};
