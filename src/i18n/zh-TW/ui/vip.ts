import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP特權',
  maxLevel: '會員等級已滿',
  next: '下一級',
  previous: '上一級',
  title: createTemplate('{1}級會員權益'),
  upgradeExp: '升級所需經驗',
};
