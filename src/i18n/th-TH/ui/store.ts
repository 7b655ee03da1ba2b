/*
 * Supplies the Thai texts for the shop: price and stock labels and the titles of its tabs.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * tabs is keyed by number, so 0 to 9 must keep the same meaning as in the English table. The {1}
 * in before takes the old price.
 */
export const store: typeof english.store = {
  before: createTemplate('ราคาเดิม {1}'),
  general: {
    freeTimes: 'ฟรี',
  },
  gold: {
    vipBonusTips: 'จำนวนรวมโบนัส VIP แล้ว',
  },
  limit: 'จำกัด',
  purchase: 'ซื้อ',
  soldOut: 'ขายหมด',
  tabs: {
    0: 'ทอง',
    1: 'ทั่วไป',
    2: 'รายวัน',
    3: 'อารีน่า',
    4: 'สำรวจ',
    5: 'กิลด์',
    6: 'ฮีโร่',
    7: 'วงล้อ',
    8: 'อัญเชิญ',
    9: 'แบทเทิลพาส',
  },
};
