import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Esta es una versión de demostración. Las compras no están disponibles.',
  guestLinkRequired:
    'Una cuenta de invitado se pierde fácilmente y no se puede recuperar. Crea una cuenta o vincula un correo antes de comprar.',
  guestLinkRequiredAction: 'Ir a la cuenta',
  initError: 'No se pudo iniciar el pago',
  order: 'Pedido',
  orders: 'Historial de pedidos',
  ordersEmpty: 'No hay pedidos',
  paymentFailed: 'El pago falló',
  productNotFound: 'Producto no encontrado',
  updatedTitle: 'Estado del pedido actualizado',
  webDownloadTips: 'La versión web no admite compras. Descarga la aplicación oficial para comprar diamantes.',
};
