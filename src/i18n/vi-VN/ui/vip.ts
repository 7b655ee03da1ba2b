/*
 * Words VIP levels and privileges in Vietnamese.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

/**
 * title takes the level as {1}, so 3 ends in 'cấp 3'.
 */
export const vip: typeof english.vip = {
  bonus: 'Đặc quyền VIP',
  maxLevel: 'Đã đạt cấp VIP tối đa',
  next: 'Cấp tiếp theo',
  previous: 'Cấp trước',
  title: createTemplate('Đặc quyền VIP cấp {1}'),
  upgradeExp: 'EXP đến cấp sau',
};
