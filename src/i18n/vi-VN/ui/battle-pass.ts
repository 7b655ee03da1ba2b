/*
 * Provides Vietnamese battle pass text, including the rules for resetting it.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The limits of 30 days and 800 points are written into the sentence, not passed in, so a rule
 * change needs an edit here.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Hàng ngày',
  helpTips: [
    'Hoàn thành nhiệm vụ để nhận điểm Battle Pass và mở phần thưởng.',
    'Kích hoạt nhánh cao cấp để nhận thêm thưởng ở mỗi mốc.',
    'Gần cuối mùa, bạn có thể đặt lại Battle Pass khi đủ điều kiện.',
  ],
  loginToday: 'Đăng nhập hôm nay',
  point: 'Điểm Battle Pass',
  resetTips: [
    'Hãy nhận hết phần thưởng trước.',
    'Chỉ đặt lại được khi còn dưới 30 ngày và bạn có ít nhất 800 điểm.',
    'Đặt lại sẽ xóa mọi điểm và cần kích hoạt lại phần thưởng thêm.',
  ],
  seasonalQuest: 'Mùa',
  weeklyQuest: 'Hàng tuần',
};
