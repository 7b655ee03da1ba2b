/*
 * Gives the Vietnamese labels for clearing filters and for a tab menu.
 */
import type * as english from '@/i18n/en-US/ui/comp';

export const comp: typeof english.comp = {
  clearFilters: 'Xóa',
  tabMenu: 'Tất cả thẻ',
};
