/*
 * Provides fixed Vietnamese strings for friend requests, suggestions, blocking and gifts.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * In friendshipReceiveDailyLimit, [item:10017] refers to an item by id and isn't wording to
 * translate. The sentence is built around it, so keep the token intact when the text changes.
 */
export const contact: typeof english.contact = {
  accept: 'Chấp nhận',
  add: 'Thêm',
  applied: 'Đã gửi lời mời, đang chờ duyệt',
  blocked: 'Đã chặn người chơi',
  blockTips: 'Bạn sẽ không nhận tin nhắn từ người chơi bị chặn.',
  blockTitle: 'Chặn người chơi',
  confirmRemove: 'Bạn có chắc muốn xóa liên hệ này?',
  emptyBlocked: 'Chưa chặn ai',
  emptyFriend: 'Chưa có bạn bè',
  emptyPending: 'Không có lời mời kết bạn',
  emptyRecommend: 'Hiện không có gợi ý kết bạn. Vui lòng thử lại sau.',
  friendshipReceiveDailyLimit: 'Đã đạt giới hạn nhận [item:10017] hàng ngày',
  newApplication: 'Có lời mời kết bạn mới',
  receiveGift: 'Nhận quà',
  recommend: 'Gợi ý',
  reject: 'Từ chối',
  remove: 'Xóa',
  sendGift: 'Tặng quà',
};
