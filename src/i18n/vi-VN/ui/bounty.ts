/*
 * Provides Vietnamese text for bounty quests, to which heroes are sent.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * The tips mention a limited number of free refreshes without a figure, so changing that limit
 * leaves them valid.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'Làm mới miễn phí',
  helpTips: [
    'Phái anh hùng đi làm nhiệm vụ truy nã để nhận thưởng.',
    'Nhiệm vụ yêu cầu số sao; anh hùng phù hợp hoàn thành nhanh hơn.',
    'Mỗi ngày được làm mới danh sách miễn phí với số lần giới hạn.',
  ],
  nonMatched: 'Không có anh hùng phù hợp',
  quest: {
    dialog: 'Bắt đầu',
    limit: 'Giới hạn nhiệm vụ',
  },
  speedup: 'Tăng tốc',
};
