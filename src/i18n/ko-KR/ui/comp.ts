import type * as english from '@/i18n/en-US/ui/comp';

export const comp: typeof english.comp = {
  clearFilters: '지우기',
  tabMenu: '모든 탭',
};
