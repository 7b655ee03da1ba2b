/*
 * Provides the Polish contact list text for invitations, friends, blocking and daily gifts.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * The [item:10017] part of friendshipReceiveDailyLimit is a reference token, not wording, so it
 * must survive translation unchanged. Each contact list has its own empty message because the
 * reasons differ.
 */
export const contact: typeof english.contact = {
  accept: 'Przyjmij',
  add: 'Dodaj',
  applied: 'Zaproszenie wysłane, czeka na odpowiedź',
  blocked: 'Gracz został zablokowany',
  blockTips: 'Zablokowani gracze nie mogą wysyłać ci wiadomości.',
  blockTitle: 'Zablokuj gracza',
  confirmRemove: 'Czy na pewno chcesz usunąć ten kontakt?',
  emptyBlocked: 'Brak zablokowanych graczy',
  emptyFriend: 'Brak znajomych',
  emptyPending: 'Brak zaproszeń',
  emptyRecommend: 'W tej chwili nie mamy kogo polecić. Spróbuj ponownie później.',
  friendshipReceiveDailyLimit: 'Osiągnięto dzienny limit odbioru: [item:10017]',
  newApplication: 'Masz nowe zaproszenie do znajomych',
  receiveGift: 'Odbierz podarunek',
  recommend: 'Polecani',
  reject: 'Odrzuć',
  remove: 'Usuń',
  sendGift: 'Wyślij podarunek',
};
