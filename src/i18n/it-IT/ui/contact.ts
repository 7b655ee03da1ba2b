import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Accetta',
  add: 'Aggiungi',
  applied: 'Richiesta inviata, in attesa di approvazione',
  blocked: 'Giocatore bloccato',
  blockTips: 'Non riceverai messaggi dai giocatori bloccati.',
  blockTitle: 'Blocca giocatore',
  confirmRemove: 'Vuoi davvero rimuovere questo contatto?',
  emptyBlocked: 'Nessun giocatore bloccato',
  emptyFriend: 'Nessun amico',
  emptyPending: 'Nessuna richiesta di amicizia',
  emptyRecommend: 'Nessun amico consigliato al momento. Riprova più tardi.',
  friendshipReceiveDailyLimit: 'Limite giornaliero di riscatto [item:10017] raggiunto',
  newApplication: 'Nuova richiesta di amicizia',
  receiveGift: 'Ricevi regalo',
  recommend: 'Consigliati',
  reject: 'Rifiuta',
  remove: 'Rimuovi',
  sendGift: 'Invia regalo',
};
