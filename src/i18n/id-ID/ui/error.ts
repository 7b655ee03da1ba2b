/*
 * Indonesian text for the error pages, pairing a short reason with a longer description.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * 403 and 404 have their own wording; pageUnknown asks the user to sign in again.
 */
export const error: typeof english.error = {
  page403: {
    description: 'Anda tidak punya izin untuk melihat halaman ini.',
    reason: 'Akses Dilarang',
  },
  page404: {
    description: 'Halaman ini tidak ada.',
    reason: 'Halaman Tidak Ditemukan',
  },
  pageUnknown: {
    description: 'Maaf, aplikasi mengalami kesalahan sistem. Silakan masuk lagi.',
    reason: 'Kesalahan Sistem',
  },
  returnToMainCity: 'Kembali',
};
