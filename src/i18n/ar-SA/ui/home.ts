/*
 * Supplies the Arabic labels for the home screen's collapsible buttons.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: 'طي',
    expand: 'توسيع',
    hideLabels: 'إخفاء الأسماء',
  },
};
