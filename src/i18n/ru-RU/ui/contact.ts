/*
 * Holds the Russian texts for friends, friend requests, gifts and blocked players.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * friendshipReceiveDailyLimit is a plain string that still contains an [item:10017] reference, so
 * the reference must be resolved before display or the brackets will show.
 */
export const contact: typeof english.contact = {
  accept: 'Принять',
  add: 'Добавить',
  applied: 'Заявка отправлена и ждёт одобрения',
  blocked: 'Игрок заблокирован',
  blockTips: 'Вы не будете получать сообщения от заблокированных игроков.',
  blockTitle: 'Заблокировать игрока',
  confirmRemove: 'Удалить этот контакт?',
  emptyBlocked: 'Нет заблокированных игроков',
  emptyFriend: 'Друзей пока нет',
  emptyPending: 'Нет заявок в друзья',
  emptyRecommend: 'Сейчас некого порекомендовать. Попробуйте позже.',
  friendshipReceiveDailyLimit: 'Дневной лимит «[item:10017]» исчерпан',
  newApplication: 'Новая заявка в друзья',
  receiveGift: 'Принять подарок',
  recommend: 'Советуем',
  reject: 'Отклонить',
  remove: 'Удалить',
  sendGift: 'Подарить',
};
