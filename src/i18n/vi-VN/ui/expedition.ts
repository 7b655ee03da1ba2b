/*
 * Words the expedition help, battle skip and supplies in Vietnamese.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * supply is keyed by number, so supply[7] gives 'Hồi HP'.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Chọn độ khó, rồi vượt các điểm Viễn chinh để nhận thưởng.',
    'Dùng vật phẩm để hồi năng lượng, hồi HP hoặc hồi sinh anh hùng đã ngã.',
  ],
  skipBattle: 'Bỏ qua trận',
  supply: {
    6: 'Hồi năng lượng',
    7: 'Hồi HP',
    8: 'Hồi sinh anh hùng',
  },
};
