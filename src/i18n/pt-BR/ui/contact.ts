import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Aceitar',
  add: 'Adicionar',
  applied: 'Solicitação enviada, aguardando aprovação',
  blocked: 'Jogador bloqueado',
  blockTips: 'Você não receberá mensagens de jogadores bloqueados.',
  blockTitle: 'Bloquear jogador',
  confirmRemove: 'Tem certeza de que deseja remover o contato?',
  emptyBlocked: 'Nenhum jogador bloqueado',
  emptyFriend: 'Nenhum amigo',
  emptyPending: 'Nenhuma solicitação de amizade',
  emptyRecommend: 'Nenhuma sugestão de amigo no momento. Tente mais tarde.',
  friendshipReceiveDailyLimit: 'Limite diário de [item:10017] atingido',
  newApplication: 'Nova solicitação de amizade',
  receiveGift: 'Receber presente',
  recommend: 'Sugestões',
  reject: 'Recusar',
  remove: 'Remover',
  sendGift: 'Enviar presente',
};
