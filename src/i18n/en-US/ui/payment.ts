/**
 * Words orders, payment failures and the cases where buying is refused: the demo, the web version
 * and guest accounts, which get guestLinkRequiredAction as the label leading to the account page.
 */
export const payment = {
  demoTips: 'This is a demo version. Purchases are not available.',
  guestLinkRequired:
    'Guest accounts are easily lost and cannot be recovered. Create an account or link an email before making purchases.',
  guestLinkRequiredAction: 'Go to Account',
  initError: 'Payment initialization failed',
  order: 'Order',
  orders: 'Order History',
  ordersEmpty: 'No orders',
  paymentFailed: 'Payment failed',
  productNotFound: 'Product not found',
  updatedTitle: 'Order Status Updated',
  webDownloadTips: 'The web version does not support purchases. Download the official app to buy Diamonds.',
};
