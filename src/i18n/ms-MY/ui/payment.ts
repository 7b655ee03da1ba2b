/*
 * Supplies Malay text for orders, payment failures and cases where buying is unavailable.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * guestLinkRequired explains why a guest must secure the account before buying, and
 * guestLinkRequiredAction labels the step that leads there.
 */
export const payment: typeof english.payment = {
  demoTips: 'Ini versi demo. Pembelian tidak tersedia.',
  guestLinkRequired:
    'Akaun tetamu mudah hilang dan tidak dapat dipulihkan. Cipta akaun atau pautkan e-mel sebelum membeli.',
  guestLinkRequiredAction: 'Ke Akaun',
  initError: 'Pembayaran gagal dimulakan',
  order: 'Pesanan',
  orders: 'Sejarah Pesanan',
  ordersEmpty: 'Tiada pesanan',
  paymentFailed: 'Pembayaran gagal',
  productNotFound: 'Produk tidak ditemui',
  updatedTitle: 'Status Pesanan Dikemas Kini',
  webDownloadTips: 'Versi web tidak menyokong pembelian. Muat turun aplikasi rasmi untuk membeli Berlian.',
};
