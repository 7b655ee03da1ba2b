/*
 * Indonesian text for purchases: order history, failures and the reasons buying is unavailable.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * Demo, web and guest players get separate messages; the guest one asks for an account or linked
 * email first and comes with its own button text.
 */
export const payment: typeof english.payment = {
  demoTips: 'Ini versi demo. Pembelian tidak tersedia.',
  guestLinkRequired:
    'Akun tamu mudah hilang dan tidak dapat dipulihkan. Buat akun atau tautkan email sebelum membeli.',
  guestLinkRequiredAction: 'Buka Akun',
  initError: 'Gagal memulai pembayaran',
  order: 'Pesanan',
  orders: 'Riwayat Pesanan',
  ordersEmpty: 'Tidak ada pesanan',
  paymentFailed: 'Pembayaran gagal',
  productNotFound: 'Produk tidak ditemukan',
  updatedTitle: 'Status Pesanan Diperbarui',
  webDownloadTips: 'Versi web tidak mendukung pembelian. Unduh aplikasi resmi untuk membeli Berlian.',
};
