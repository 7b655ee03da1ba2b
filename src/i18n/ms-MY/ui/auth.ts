import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

export const auth: typeof english.auth = {
  account: {
    label: 'Nama pengguna atau e-mel',
  },
  backToLogin: 'Kembali ke log masuk',
  email: {
    invalid: 'Format e-mel tidak sah',
    label: 'E-mel',
  },
  forgotPassword: 'Lupa kata laluan?',
  login: {
    agree: 'Saya bersetuju dengan',
    apple: 'Log masuk dengan Apple',
    failed: 'Log masuk gagal',
    google: 'Log masuk dengan Google',
    guest: 'Masuk sebagai Tetamu',
    label: 'Log Masuk',
    notSetUp: 'Cara log masuk ini belum disediakan di sini. Sila pilih yang lain.',
    terms: 'Terma Perkhidmatan',
    user: 'Log Masuk',
    userHint:
      'Anda boleh log masuk dengan nama pengguna atau e-mel. Akaun dicipta secara automatik jika anda belum mendaftar.',
  },
  password: {
    label: 'Kata Laluan',
    max: createTemplate('Kata laluan tidak boleh melebihi {1} aksara'),
    min: createTemplate('Kata laluan sekurang-kurangnya {1} aksara'),
    notMatch: 'Kata laluan tidak sepadan',
    wrong: 'Kata laluan salah',
  },
  resetPassword: {
    code: {
      label: 'Kod Pengesahan',
    },
    label: 'Set Semula Kata Laluan',
    success: 'Kata laluan telah diset semula. Sila log masuk dengan kata laluan baharu.',
  },
  username: {
    max: createTemplate('Nama pengguna tidak boleh melebihi {1} aksara'),
    min: createTemplate('Nama pengguna sekurang-kurangnya {1} aksara'),
    regex: 'Nama pengguna boleh mengandungi nombor, huruf dan @._%+-',
  },
};
