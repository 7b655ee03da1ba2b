/*
 * Russian texts for orders and payment results, and for the cases in which buying is blocked: a
 * demo, a guest account or the web version.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * guestLinkRequired gives the reason, and guestLinkRequiredAction is the short label that leads to
 * the account.
 */
export const payment: typeof english.payment = {
  demoTips: 'Это демоверсия. Покупки недоступны.',
  guestLinkRequired:
    'Гостевой аккаунт легко потерять, и его не восстановить. Перед покупками создайте аккаунт или привяжите почту.',
  guestLinkRequiredAction: 'К аккаунту',
  initError: 'Не удалось начать оплату',
  order: 'Заказ',
  orders: 'История заказов',
  ordersEmpty: 'Заказов нет',
  paymentFailed: 'Оплата не удалась',
  productNotFound: 'Товар не найден',
  updatedTitle: 'Статус заказа обновлён',
  webDownloadTips: 'В веб-версии нет покупок. Скачайте официальное приложение, чтобы купить алмазы.',
};
