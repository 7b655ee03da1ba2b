/*
 * Holds the Arabic payment texts as plain strings, none of which takes a value at run time.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * Guests are told to create an account or link an email before buying, so
 * `guestLinkRequiredAction` labels the way to the account.
 */
export const payment: typeof english.payment = {
  demoTips: 'هذه نسخة تجريبية. الشراء غير متاح.',
  guestLinkRequired:
    'تضيع حسابات الزوار بسهولة ولا يمكن استعادتها. أنشئ حسابًا أو اربط بريدًا إلكترونيًا قبل الشراء.',
  guestLinkRequiredAction: 'إلى الحساب',
  initError: 'فشلت تهيئة الدفع',
  order: 'الطلب',
  orders: 'سجل الطلبات',
  ordersEmpty: 'لا توجد طلبات',
  paymentFailed: 'فشل الدفع',
  productNotFound: 'المنتج غير موجود',
  updatedTitle: 'تم تحديث حالة الطلب',
  webDownloadTips: 'لا يدعم إصدار الويب الشراء. نزّل التطبيق الرسمي لشراء الألماس.',
};
