import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Annehmen',
  add: 'Hinzufügen',
  applied: 'Anfrage gesendet, wartet auf Bestätigung',
  blocked: 'Spieler blockiert',
  blockTips: 'Von blockierten Spielern erhältst du keine Nachrichten.',
  blockTitle: 'Spieler blockieren',
  confirmRemove: 'Möchtest du diesen Kontakt wirklich entfernen?',
  emptyBlocked: 'Keine blockierten Spieler',
  emptyFriend: 'Keine Freunde',
  emptyPending: 'Keine Freundschaftsanfragen',
  emptyRecommend: 'Derzeit keine Vorschläge. Versuche es später noch einmal.',
  friendshipReceiveDailyLimit: 'Tägliches Abhol-Limit für [item:10017] erreicht',
  newApplication: 'Neue Freundschaftsanfrage',
  receiveGift: 'Geschenk annehmen',
  recommend: 'Vorschläge',
  reject: 'Ablehnen',
  remove: 'Entfernen',
  sendGift: 'Geschenk senden',
};
