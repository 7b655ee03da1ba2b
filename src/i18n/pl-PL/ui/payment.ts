/*
 * Provides the Polish payment text: order history, failures and the reasons a purchase is
 * unavailable.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * Three texts cover distinct blocks on buying: demoTips for a demo, guestLinkRequired for an
 * unlinked guest and webDownloadTips for the browser version.
 */
export const payment: typeof english.payment = {
  demoTips: 'To wersja demonstracyjna. Zakupy są niedostępne.',
  guestLinkRequired:
    'Konto gościa łatwo stracić i nie da się go odzyskać. Przed zakupem utwórz konto lub połącz adres e-mail.',
  guestLinkRequiredAction: 'Przejdź do konta',
  initError: 'Nie udało się rozpocząć płatności',
  order: 'Zamówienie',
  orders: 'Historia zamówień',
  ordersEmpty: 'Brak zamówień',
  paymentFailed: 'Płatność nie powiodła się',
  productNotFound: 'Nie znaleziono produktu',
  updatedTitle: 'Status zamówienia został zaktualizowany',
  webDownloadTips:
    'Wersja przeglądarkowa nie obsługuje zakupów. Pobierz oficjalną aplikację, aby kupić diamenty.',
};
