import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: '체험판에서는 구매할 수 없어요.',
  guestLinkRequired:
    '게스트 계정은 잃어버리기 쉽고 복구할 수 없어요. 구매하기 전에 계정을 만들거나 이메일을 연동해 주세요.',
  guestLinkRequiredAction: '계정으로 이동',
  initError: '결제를 준비하지 못했어요',
  order: '주문',
  orders: '주문 내역',
  ordersEmpty: '주문이 없어요',
  paymentFailed: '결제에 실패했어요',
  productNotFound: '상품을 찾을 수 없어요',
  updatedTitle: '주문 상태 변경',
  webDownloadTips: '웹 버전에서는 구매할 수 없어요. 공식 앱을 내려받아 다이아몬드를 구매해 주세요.',
};
