/*
 * Bag labels, with gear split into identified and unidentified, each having its own empty message.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: '沒有已鑑定裝備',
    gearUnidentified: '沒有未鑑定裝備',
    heroShard: '沒有英雄碎片',
    item: '沒有道具',
    mount: '沒有坐騎',
    trinket: '沒有飾品',
  },
  gear: {
    identified: '已鑑定',
    unidentified: '未鑑定',
  },
  item: '道具',
  mount: '坐騎',
  trinket: '飾品',
};
