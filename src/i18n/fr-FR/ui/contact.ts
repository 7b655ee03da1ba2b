import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Accepter',
  add: 'Ajouter',
  applied: 'Demande envoyée, en attente',
  blocked: 'Joueur bloqué',
  blockTips: 'Vous ne recevrez plus de messages des joueurs bloqués.',
  blockTitle: 'Bloquer le joueur',
  confirmRemove: 'Confirmer la suppression du contact',
  emptyBlocked: 'Aucun joueur bloqué',
  emptyFriend: 'Aucun ami',
  emptyPending: "Aucune demande d'ami",
  emptyRecommend: 'Aucune suggestion pour le moment. Réessayez plus tard.',
  friendshipReceiveDailyLimit: 'Limite quotidienne atteinte : [item:10017]',
  newApplication: "Nouvelle demande d'ami",
  receiveGift: 'Recevoir le cadeau',
  recommend: 'Suggestions',
  reject: 'Refuser',
  remove: 'Retirer',
  sendGift: 'Envoyer un cadeau',
};
