/*
 * Words the daily solitary dungeon in Vietnamese, with its help, lineup, shop and supplies.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * Per the help text, each day starts 15 floors below the best one, so a best of 40 means starting
 * at 25.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'Tầng hôm nay',
  helpTips: [
    'Hầm ngục, vật phẩm và hàng trong cửa hàng được đặt lại mỗi ngày.',
    'Tầng cao nhất của bạn được ghi nhớ: mỗi ngày bắt đầu thấp hơn 15 tầng.',
  ],
  lineup: 'Chọn anh hùng',
  lineupTip: 'Chọn tối đa sáu anh hùng cho thử thách hôm nay.',
  shopTip: 'Chạm vào Xu Hầm ngục Cô độc để nhập thêm một món ngẫu nhiên.',
  supply: {
    16: 'Nhập hàng',
    17: 'Hồi năng lượng',
    18: 'Hồi HP',
    19: 'Đầu độc boss',
  },
};
