import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: '承認',
  add: '追加',
  applied: '申請を送りました。相手の承認をお待ちください',
  blocked: 'プレイヤーをブロックしました',
  blockTips: 'ブロックした相手からのメッセージは届かなくなります。',
  blockTitle: 'プレイヤーをブロック',
  confirmRemove: 'このプレイヤーをリストから削除しますか？',
  emptyBlocked: 'ブロック中のプレイヤーはいません',
  emptyFriend: 'フレンドはいません',
  emptyPending: 'フレンド申請はありません',
  emptyRecommend: 'おすすめのフレンドはいません。しばらくしてから再度お試しください。',
  friendshipReceiveDailyLimit: '本日の[item:10017]受け取り上限に達しました',
  newApplication: '新しいフレンド申請が届きました',
  receiveGift: '贈り物を受け取る',
  recommend: 'おすすめ',
  reject: '拒否',
  remove: '削除',
  sendGift: '贈り物をする',
};
