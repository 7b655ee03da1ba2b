/*
 * Holds Simplified Chinese mount texts, where selecting and deselecting read as equipping and
 * unequipping.
 */
import type * as english from '@/i18n/en-US/ui/mount';

export const mount: typeof english.mount = {
  deselect: '卸装',
  mount: '坐骑',
  select: '装备',
};
