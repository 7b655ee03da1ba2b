/*
 * Supplies Malay text for verification codes and password forms.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * code.invalid reports a badly formed code, not a wrong or expired one.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Format kod pengesahan tidak sah',
    sent: 'Kod pengesahan dihantar',
  },
  confirmPassword: 'Sahkan Kata Laluan',
  currentPassword: {
    label: 'Kata Laluan Semasa',
    placeholder: 'Masukkan kata laluan semasa',
  },
  password: 'Kata Laluan',
  resendCode: 'Hantar Semula',
  sendCode: 'Hantar Kod',
};
