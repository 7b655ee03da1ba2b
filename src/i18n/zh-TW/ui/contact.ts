/*
 * Friend, request and block list texts.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * [item:10017] inside the daily limit text is a reference, not wording; keep its brackets and id
 * unchanged when rephrasing.
 */
export const contact: typeof english.contact = {
  accept: '接受',
  add: '新增',
  applied: '申請成功，待對方通過',
  blocked: '已封鎖該玩家',
  blockTips: '封鎖後將不再收到對方訊息。',
  blockTitle: '封鎖玩家',
  confirmRemove: '確定刪除聯繫人',
  emptyBlocked: '沒有封鎖玩家',
  emptyFriend: '沒有好友',
  emptyPending: '沒有好友申請',
  emptyRecommend: '暫無推薦好友，請稍後再試',
  friendshipReceiveDailyLimit: '今日[item:10017]領取已達上限',
  newApplication: '收到好友申請',
  receiveGift: '領取禮物',
  recommend: '推薦',
  reject: '拒絕',
  remove: '刪除',
  sendGift: '贈送禮物',
};
