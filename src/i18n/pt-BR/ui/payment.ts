import type * as english from '@/i18n/en-US/ui/payment';

export const payment: typeof english.payment = {
  demoTips: 'Esta é uma versão de demonstração. Compras não estão disponíveis.',
  guestLinkRequired:
    'Contas de convidado se perdem facilmente e não podem ser recuperadas. Crie uma conta ou vincule um e-mail antes de comprar.',
  guestLinkRequiredAction: 'Ir para a conta',
  initError: 'Falha ao iniciar o pagamento',
  order: 'Pedido',
  orders: 'Histórico de pedidos',
  ordersEmpty: 'Nenhum pedido',
  paymentFailed: 'Falha no pagamento',
  productNotFound: 'Produto não encontrado',
  updatedTitle: 'Status do pedido atualizado',
  webDownloadTips: 'A versão web não permite compras. Baixe o aplicativo oficial para comprar diamantes.',
};
