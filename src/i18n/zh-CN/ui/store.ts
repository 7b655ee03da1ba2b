/*
 * Holds Simplified Chinese shop texts. Tabs are keyed 0 to 9 by number, so moving a name to
 * another key relabels that tab.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('原价{1}'),
  general: {
    freeTimes: '免费',
  },
  gold: {
    vipBonusTips: '已包含VIP购买加成',
  },
  limit: '限购',
  purchase: '购买',
  soldOut: '售罄',
  tabs: {
    0: '金币',
    1: '杂货店',
    2: '每日',
    3: '竞技场',
    4: '远征',
    5: '公会',
    6: '英雄',
    7: '转盘',
    8: '召唤',
    9: '战令',
  },
};
