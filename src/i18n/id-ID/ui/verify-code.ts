/*
 * Indonesian text for verification codes and the password fields.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * The send and resend buttons have separate wording for first and repeated requests.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Format kode verifikasi tidak valid',
    sent: 'Kode verifikasi terkirim',
  },
  confirmPassword: 'Konfirmasi Kata Sandi',
  currentPassword: {
    label: 'Kata Sandi Saat Ini',
    placeholder: 'Masukkan kata sandi saat ini',
  },
  password: 'Kata Sandi',
  resendCode: 'Kirim Ulang',
  sendCode: 'Kirim Kode',
};
