/*
 * Holds the Indonesian text for signing in, entering credentials and resetting a password. Strings
 * are grouped by form field or step, and only the length limits are templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The max and min messages receive their limit from the caller: 8 turns password.min into "Kata
 * sandi minimal 8 karakter". username.regex instead spells out the permitted symbols by hand, so a
 * change to the accepted pattern needs a matching edit here. login.label and login.user are
 * separate keys that happen to share the word "Masuk".
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Nama pengguna atau email',
  },
  backToLogin: 'Kembali ke halaman masuk',
  email: {
    invalid: 'Format email tidak valid',
    label: 'Email',
  },
  forgotPassword: 'Lupa kata sandi?',
  login: {
    agree: 'Saya menyetujui',
    apple: 'Masuk dengan Apple',
    failed: 'Gagal masuk',
    google: 'Masuk dengan Google',
    guest: 'Masuk sebagai Tamu',
    label: 'Masuk',
    notSetUp: 'Cara masuk ini belum disiapkan di sini. Silakan pilih yang lain.',
    terms: 'Ketentuan Layanan',
    user: 'Masuk',
    userHint:
      'Anda dapat masuk dengan nama pengguna atau email. Akun dibuat otomatis jika Anda belum terdaftar.',
  },
  password: {
    label: 'Kata Sandi',
    max: createTemplate('Kata sandi maksimal {1} karakter'),
    min: createTemplate('Kata sandi minimal {1} karakter'),
    notMatch: 'Kata sandi tidak sama',
    wrong: 'Kata sandi salah',
  },
  resetPassword: {
    code: {
      label: 'Kode Verifikasi',
    },
    label: 'Atur Ulang Kata Sandi',
    success: 'Kata sandi diatur ulang. Silakan masuk dengan kata sandi baru.',
  },
  username: {
    max: createTemplate('Nama pengguna maksimal {1} karakter'),
    min: createTemplate('Nama pengguna minimal {1} karakter'),
    regex: 'Nama pengguna bisa berisi angka, huruf, dan @._%+-',
  },
};
