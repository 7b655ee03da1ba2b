import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Dies ist eine Demoversion. Käufe sind nicht möglich.',
  guestLinkRequired:
    'Gastkonten gehen leicht verloren und lassen sich nicht wiederherstellen. Erstelle vor einem Kauf ein Konto oder verknüpfe eine E-Mail.',
  guestLinkRequiredAction: 'Zum Konto',
  initError: 'Die Zahlung konnte nicht gestartet werden',
  order: 'Bestellung',
  orders: 'Bestellverlauf',
  ordersEmpty: 'Keine Bestellungen',
  paymentFailed: 'Zahlung fehlgeschlagen',
  productNotFound: 'Produkt nicht gefunden',
  updatedTitle: 'Bestellstatus aktualisiert',
  webDownloadTips:
    'Die Webversion unterstützt keine Käufe. Lade die offizielle App herunter, um Diamanten zu kaufen.',
};
