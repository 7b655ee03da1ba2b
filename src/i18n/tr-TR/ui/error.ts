import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Bunu görüntülemek için gerekli izniniz yok.',
    reason: 'Erişim Yasak',
  },
  page404: {
    description: 'Bu sayfa mevcut değil.',
    reason: 'Sayfa Bulunamadı',
  },
  pageUnknown: {
    description: 'Üzgünüz, uygulamada sistem hatası oluştu. Lütfen tekrar giriş yapın.',
    reason: 'Sistem Hatası',
  },
  returnToMainCity: 'Geri Dön',
};
