import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Ceci est une version de démonstration. Les achats ne sont pas disponibles.',
  guestLinkRequired:
    "Un compte invité se perd facilement et ne peut pas être récupéré. Créez un compte ou liez un e-mail avant d'acheter.",
  guestLinkRequiredAction: 'Aller au compte',
  initError: "Le paiement n'a pas pu démarrer",
  order: 'Commande',
  orders: 'Historique des commandes',
  ordersEmpty: 'Aucune commande',
  paymentFailed: 'Échec du paiement',
  productNotFound: 'Produit introuvable',
  updatedTitle: 'Changement de statut de commande',
  webDownloadTips:
    "Les achats ne sont pas possibles dans la version web. Téléchargez l'application officielle pour acheter des diamants.",
};
