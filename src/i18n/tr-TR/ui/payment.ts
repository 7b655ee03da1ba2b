import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Bu bir deneme sürümüdür. Satın alma yapılamaz.',
  guestLinkRequired:
    'Misafir hesapları kolayca kaybolur ve kurtarılamaz. Satın almadan önce hesap oluşturun veya e-posta bağlayın.',
  guestLinkRequiredAction: 'Hesaba Git',
  initError: 'Ödeme başlatılamadı',
  order: 'Sipariş',
  orders: 'Sipariş Geçmişi',
  ordersEmpty: 'Sipariş yok',
  paymentFailed: 'Ödeme başarısız',
  productNotFound: 'Ürün bulunamadı',
  updatedTitle: 'Sipariş Durumu Güncellendi',
  webDownloadTips: 'Web sürümü satın almayı desteklemez. Elmas almak için resmi uygulamayı indirin.',
};
