/*
 * Holds Simplified Chinese VIP texts; the title template puts the level first, as in 3级VIP权益.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP特权',
  maxLevel: 'VIP等级已满',
  next: '下一级',
  previous: '上一级',
  title: createTemplate('{1}级VIP权益'),
  upgradeExp: '升级所需经验',
};
