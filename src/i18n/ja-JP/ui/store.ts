import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('割引前は{1}'),
  general: {
    freeTimes: '無料',
  },
  gold: {
    vipBonusTips: 'VIPボーナスを含む数量です',
  },
  limit: '上限',
  purchase: '購入',
  soldOut: '売り切れ',
  tabs: {
    0: 'コイン',
    1: '雑貨屋',
    2: 'デイリー',
    3: 'アリーナ',
    4: '遠征',
    5: 'ギルド',
    6: '英雄',
    7: 'ガチャ',
    8: '召喚',
    9: 'バトルパス',
  },
};
