import type * as english from '@/i18n/en-US/ui/comp';

export const comp: typeof english.comp = {
  clearFilters: 'Kosongkan',
  tabMenu: 'Semua tab',
};
