/*
 * Provides Vietnamese text for activating, upgrading and resetting artifacts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Cấp (level) and Bậc (tier) are separate ideas: the tier tip says that raising a tier requires a
 * sufficient level first.
 */
export const artifact: typeof english.artifact = {
  activate: 'Kích hoạt',
  helpTips: [
    'Chỉ số thần khí áp dụng cho mọi anh hùng trong đội hình.',
    'Hoàn thành nhiệm vụ thần khí để mở khóa; nâng cấp và nâng bậc để mạnh hơn.',
  ],
  questList: 'Nhiệm vụ thần khí',
  resetTips: 'Đặt lại sẽ hoàn trả mọi nguyên liệu trừ Vàng',
  select: 'Chọn',
  tier: {
    attr: createTemplate('Thuộc tính bậc {1}'),
    label: 'Bậc',
    tips: 'Nâng bậc cần đạt đủ cấp',
    upgrade: 'Nâng bậc',
  },
};
