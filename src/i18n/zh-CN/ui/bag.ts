/*
 * Chinese tab labels for the bag, with a separate message for each kind of content that can be
 * empty.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: '没有已鉴定装备',
    gearUnidentified: '没有未鉴定装备',
    heroShard: '没有英雄碎片',
    item: '没有道具',
    mount: '没有坐骑',
    trinket: '没有饰品',
  },
  gear: {
    identified: '已鉴定',
    unidentified: '未鉴定',
  },
  item: '道具',
  mount: '坐骑',
  trinket: '饰品',
};
