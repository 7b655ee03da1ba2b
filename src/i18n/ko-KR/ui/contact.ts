import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: '수락',
  add: '추가',
  applied: '신청을 보냈어요. 수락을 기다려 주세요',
  blocked: '플레이어를 차단했어요',
  blockTips: '차단한 플레이어의 메시지는 받지 않아요.',
  blockTitle: '플레이어 차단',
  confirmRemove: '이 플레이어를 목록에서 삭제하시겠습니까?',
  emptyBlocked: '차단한 플레이어가 없어요',
  emptyFriend: '친구가 없어요',
  emptyPending: '친구 신청이 없어요',
  emptyRecommend: '지금은 추천 친구가 없어요. 잠시 후 다시 시도해 주세요.',
  friendshipReceiveDailyLimit: '오늘 [item:10017] 수령 한도에 도달했습니다',
  newApplication: '새로운 친구 신청이 왔어요',
  receiveGift: '선물 받기',
  recommend: '추천',
  reject: '거절',
  remove: '삭제',
  sendGift: '선물 보내기',
};
