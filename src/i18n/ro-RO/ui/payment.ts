import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Aceasta este o versiune demo. Achizițiile nu sunt disponibile.',
  guestLinkRequired:
    'Conturile de oaspete se pierd ușor și nu pot fi recuperate. Creează un cont sau asociază un e-mail înainte de a cumpăra.',
  guestLinkRequiredAction: 'Mergi la cont',
  initError: 'Inițializarea plății a eșuat',
  order: 'Comandă',
  orders: 'Istoricul comenzilor',
  ordersEmpty: 'Nicio comandă',
  paymentFailed: 'Plata a eșuat',
  productNotFound: 'Produsul nu a fost găsit',
  updatedTitle: 'Starea comenzii s-a actualizat',
  webDownloadTips:
    'Versiunea web nu acceptă achiziții. Descarcă aplicația oficială pentru a cumpăra diamante.',
};
