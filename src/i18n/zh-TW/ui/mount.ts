/*
 * Mount labels, where select means equip and deselect means unequip.
 */
import type * as english from '@/i18n/en-US/ui/mount';

export const mount: typeof english.mount = {
  deselect: '卸裝',
  mount: '坐騎',
  select: '裝備',
};
