/*
 * Holds Simplified Chinese payment texts as plain strings, including the messages that send guests
 * to link an account and web players to the app.
 */
import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: '当前为试玩版，不提供充值通道',
  guestLinkRequired: '访客账号容易丢失且无法找回，请先创建账号或绑定邮箱后再充值。',
  guestLinkRequiredAction: '前往账号',
  initError: '支付初始化失败',
  order: '订单',
  orders: '订单记录',
  ordersEmpty: '没有订单',
  paymentFailed: '支付失败',
  productNotFound: '商品不存在',
  updatedTitle: '订单状态变更',
  webDownloadTips: '网页版不支持充值，请下载官方 App 购买钻石',
};
