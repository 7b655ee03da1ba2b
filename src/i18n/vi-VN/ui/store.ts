/*
 * Provides Vietnamese text for store prices, limits and tabs.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * tabs is keyed by number, so tabs[3] is the arena. before takes the original price as {1}.
 */
export const store: typeof english.store = {
  before: createTemplate('giá gốc {1}'),
  general: {
    freeTimes: 'Miễn phí',
  },
  gold: {
    vipBonusTips: 'Số lượng đã gồm thưởng VIP',
  },
  limit: 'Giới hạn',
  purchase: 'Mua',
  soldOut: 'Hết hàng',
  tabs: {
    0: 'Vàng',
    1: 'Tổng hợp',
    2: 'Hàng ngày',
    3: 'Đấu trường',
    4: 'Viễn chinh',
    5: 'Bang hội',
    6: 'Anh hùng',
    7: 'Vòng quay',
    8: 'Triệu hồi',
    9: 'Battle Pass',
  },
};
