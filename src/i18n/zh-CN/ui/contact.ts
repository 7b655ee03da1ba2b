/*
 * Chinese texts for friends, requests, gifts and blocking. The daily limit message names its item
 * through [item:10017], so it must be shown where tags are resolved.
 */
import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: '通过',
  add: '添加',
  applied: '申请成功，待对方通过',
  blocked: '已屏蔽该玩家',
  blockTips: '屏蔽后将不再收到对方消息。',
  blockTitle: '屏蔽玩家',
  confirmRemove: '确定删除联系人',
  emptyBlocked: '没有屏蔽玩家',
  emptyFriend: '没有好友',
  emptyPending: '没有好友申请',
  emptyRecommend: '暂无推荐好友，请稍后再试',
  friendshipReceiveDailyLimit: '今日[item:10017]领取已达上限',
  newApplication: '收到好友申请',
  receiveGift: '领取礼物',
  recommend: '推荐',
  reject: '拒绝',
  remove: '删除',
  sendGift: '赠送礼物',
};
