import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Acceptă',
  add: 'Adaugă',
  applied: 'Cerere trimisă, în așteptarea aprobării',
  blocked: 'Jucător blocat',
  blockTips: 'Nu vei primi mesaje de la jucătorii blocați.',
  blockTitle: 'Blochează jucătorul',
  confirmRemove: 'Sigur vrei să elimini acest contact?',
  emptyBlocked: 'Niciun jucător blocat',
  emptyFriend: 'Niciun prieten',
  emptyPending: 'Nicio cerere de prietenie',
  emptyRecommend: 'Niciun prieten recomandat acum. Încearcă mai târziu.',
  friendshipReceiveDailyLimit: 'Limita zilnică de primire [item:10017] a fost atinsă',
  newApplication: 'Cerere de prietenie nouă',
  receiveGift: 'Primește cadoul',
  recommend: 'Recomandări',
  reject: 'Respinge',
  remove: 'Elimină',
  sendGift: 'Trimite cadou',
};
