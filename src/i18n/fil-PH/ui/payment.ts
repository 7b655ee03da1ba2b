import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Demo version ito. Hindi available ang pagbili.',
  guestLinkRequired:
    'Madaling mawala at hindi na mababawi ang guest account. Gumawa ng account o mag-link ng email bago bumili.',
  guestLinkRequiredAction: 'Pumunta sa Account',
  initError: 'Nabigo ang pagsisimula ng bayad',
  order: 'Order',
  orders: 'Kasaysayan ng Order',
  ordersEmpty: 'Walang order',
  paymentFailed: 'Nabigo ang bayad',
  productNotFound: 'Hindi nahanap ang produkto',
  updatedTitle: 'Na-update ang Status ng Order',
  webDownloadTips:
    'Hindi sinusuportahan ng web version ang pagbili. I-download ang opisyal na app para bumili ng Diamante.',
};
