import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('할인 전 {1}'),
  general: {
    freeTimes: '무료',
  },
  gold: {
    vipBonusTips: 'VIP 보너스가 포함된 수량이에요',
  },
  limit: '한도',
  purchase: '구매',
  soldOut: '품절',
  tabs: {
    0: '골드',
    1: '잡화점',
    2: '일일',
    3: '아레나',
    4: '원정',
    5: '길드',
    6: '영웅',
    7: '룰렛',
    8: '소환',
    9: '배틀패스',
  },
};
