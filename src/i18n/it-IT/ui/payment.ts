import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Questa è una versione dimostrativa. Gli acquisti non sono disponibili.',
  guestLinkRequired:
    "Gli account ospite si perdono facilmente e non si recuperano. Crea un account o collega un'email prima di acquistare.",
  guestLinkRequiredAction: "Vai all'account",
  initError: 'Avvio del pagamento non riuscito',
  order: 'Ordine',
  orders: 'Cronologia ordini',
  ordersEmpty: 'Nessun ordine',
  paymentFailed: 'Pagamento non riuscito',
  productNotFound: 'Prodotto non trovato',
  updatedTitle: "Stato dell'ordine aggiornato",
  webDownloadTips:
    "La versione web non supporta gli acquisti. Scarica l'app ufficiale per acquistare diamanti.",
};
