/*
 * Provides Vietnamese text for the basic and premium prize wheels.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * button takes the number of spins as {1}, so 10 reads 'Quay ×10'; the multiplication sign is
 * already in the text.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Quay ×{1}'),
  buyLuckySilver: 'Mua Xu Bạc May mắn',
  helpTips: [
    'Dùng Xu Bạc May mắn hoặc Kim cương để quay thưởng.',
    'Vòng quay cao cấp có thưởng tốt hơn nhưng mỗi lượt tốn hơn.',
    'Các mốc quay trong tuần có thêm phần thưởng.',
  ],
  refreshTitle: 'Xác nhận làm mới',
  skipAnim: 'Bỏ qua hiệu ứng',
  weeklySpins: 'Lượt quay tuần',
  wheelBasic: 'Cơ bản',
  wheelPremium: 'Cao cấp',
};
