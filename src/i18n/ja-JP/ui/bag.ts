import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: '鑑定済み装備はありません',
    gearUnidentified: '未鑑定装備はありません',
    heroShard: '英雄の欠片はありません',
    item: 'アイテムはありません',
    mount: '騎乗ペットはありません',
    trinket: 'アクセサリーはありません',
  },
  gear: {
    identified: '鑑定済み',
    unidentified: '未鑑定',
  },
  item: 'アイテム',
  mount: '騎乗',
  trinket: 'アクセサリー',
};
