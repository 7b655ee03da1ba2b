/*
 * Turkish texts for sending a verification code and entering passwords, grouped by field and typed
 * against the English table's shape.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Geçersiz doğrulama kodu biçimi',
    sent: 'Doğrulama kodu gönderildi',
  },
  confirmPassword: 'Şifreyi Onayla',
  currentPassword: {
    label: 'Mevcut Şifre',
    placeholder: 'Mevcut şifreyi girin',
  },
  password: 'Şifre',
  resendCode: 'Kodu Tekrar Gönder',
  sendCode: 'Kod Gönder',
};
