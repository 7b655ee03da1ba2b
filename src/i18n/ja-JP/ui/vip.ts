import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP特典',
  maxLevel: 'VIPレベルは最大です',
  next: '次のレベル',
  previous: '前のレベル',
  title: createTemplate('VIPランク{1}の特典'),
  upgradeExp: '次のレベルまでの経験値',
};
