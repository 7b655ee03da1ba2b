import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('原價{1}'),
  general: {
    freeTimes: '免費',
  },
  gold: {
    vipBonusTips: '已包含會員購買加成',
  },
  limit: '限購',
  purchase: '購買',
  soldOut: '售罄',
  tabs: {
    0: '金幣',
    1: '雜貨店',
    2: '每日',
    3: '競技場',
    4: '遠征',
    5: '公會',
    6: '英雄',
    7: '轉盤',
    8: '召喚',
    9: '戰令',
  },
};
