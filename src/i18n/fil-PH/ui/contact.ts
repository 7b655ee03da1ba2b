/*
 * Gives Filipino text for friend requests, blocking, recommendations and gifts, with a separate
 * empty message for each contact list.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * The [item:10017] tag in friendshipReceiveDailyLimit is markup inside a plain string, so keep it
 * unchanged when editing the sentence.
 */
export const contact: typeof english.contact = {
  accept: 'Tanggapin',
  add: 'Idagdag',
  applied: 'Naipadala ang request, naghihintay ng apruba',
  blocked: 'Na-block na ang manlalaro',
  blockTips: 'Hindi ka makakatanggap ng mensahe mula sa mga naka-block na manlalaro.',
  blockTitle: 'I-block ang Manlalaro',
  confirmRemove: 'Sigurado ka bang aalisin ang contact na ito?',
  emptyBlocked: 'Walang naka-block na manlalaro',
  emptyFriend: 'Wala pang kaibigan',
  emptyPending: 'Walang friend request',
  emptyRecommend: 'Walang inirerekomendang kaibigan ngayon. Pakisubukan muli mamaya.',
  friendshipReceiveDailyLimit: 'Naabot na ang limit ngayong araw sa pagkuha ng [item:10017]',
  newApplication: 'May bagong friend request',
  receiveGift: 'Tanggapin ang regalo',
  recommend: 'Inirerekomenda',
  reject: 'Tanggihan',
  remove: 'Alisin',
  sendGift: 'Magregalo',
};
