import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Anda tiada kebenaran untuk melihat halaman ini.',
    reason: 'Akses Dilarang',
  },
  page404: {
    description: 'Halaman ini tidak wujud.',
    reason: 'Halaman Tidak Ditemui',
  },
  pageUnknown: {
    description: 'Maaf, aplikasi mengalami ralat sistem. Sila log masuk semula.',
    reason: 'Ralat Sistem',
  },
  returnToMainCity: 'Kembali',
};
