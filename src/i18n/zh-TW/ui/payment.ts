/*
 * Payment texts; guests are told to create an account or bind an email first, because a lost guest
 * account cannot be recovered.
 */
import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: '當前為試玩版，不提供儲值通道',
  guestLinkRequired: '訪客帳號容易丟失且無法找回，請先建立帳號或綁定電子郵件後再儲值。',
  guestLinkRequiredAction: '前往帳號',
  initError: '付款初始化失敗',
  order: '訂單',
  orders: '訂單記錄',
  ordersEmpty: '沒有訂單',
  paymentFailed: '付款失敗',
  productNotFound: '商品不存在',
  updatedTitle: '訂單狀態變更',
  webDownloadTips: '網頁版不支援儲值，請下載官方 App 購買鑽石',
};
