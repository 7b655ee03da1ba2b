/*
 * Holds the Thai text for purchases, orders and payment failures.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * Guests are told to create an account or link an email before buying, and
 * `guestLinkRequiredAction` words the button that leads there.
 */
export const payment: typeof english.payment = {
  demoTips: 'นี่คือเวอร์ชันทดลอง ไม่สามารถซื้อสินค้าได้',
  guestLinkRequired: 'บัญชีผู้เยี่ยมชมหายง่ายและกู้คืนไม่ได้ สร้างบัญชีหรือผูกอีเมลก่อนซื้อ',
  guestLinkRequiredAction: 'ไปที่บัญชี',
  initError: 'เริ่มการชำระเงินล้มเหลว',
  order: 'คำสั่งซื้อ',
  orders: 'ประวัติคำสั่งซื้อ',
  ordersEmpty: 'ไม่มีคำสั่งซื้อ',
  paymentFailed: 'ชำระเงินล้มเหลว',
  productNotFound: 'ไม่พบสินค้า',
  updatedTitle: 'อัปเดตสถานะคำสั่งซื้อแล้ว',
  webDownloadTips: 'เวอร์ชันเว็บไม่รองรับการซื้อ ดาวน์โหลดแอปทางการเพื่อซื้อเพชร',
};
