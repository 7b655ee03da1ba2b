/**
 * Provides two short labels, one for clearing filters and one for the tab menu.
 */
export const comp = {
  clearFilters: 'Clear',
  tabMenu: 'All tabs',
};
