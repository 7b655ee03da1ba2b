import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP 혜택',
  maxLevel: 'VIP 최대 레벨이에요',
  next: '다음 레벨',
  previous: '이전 레벨',
  title: createTemplate('레벨 {1} VIP 특권'),
  upgradeExp: '다음 레벨까지 경험치',
};
