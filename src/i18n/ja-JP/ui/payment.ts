import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'これは体験版です。購入はご利用いただけません。',
  guestLinkRequired:
    'ゲストアカウントは失われやすく、復元できません。購入の前に、アカウントを作成するかメールアドレスを連携してください。',
  guestLinkRequiredAction: 'アカウントへ',
  initError: '決済の準備に失敗しました',
  order: '注文',
  orders: '注文履歴',
  ordersEmpty: '注文はありません',
  paymentFailed: '決済に失敗しました',
  productNotFound: '商品が見つかりません',
  updatedTitle: '注文状況の更新',
  webDownloadTips: 'Web版では購入できません。ダイヤを購入するには公式アプリをダウンロードしてください。',
};
