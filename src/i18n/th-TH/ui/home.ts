/*
 * Holds the Thai labels for the home screen's expandable button.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: 'ย่อ',
    expand: 'ขยาย',
    hideLabels: 'ซ่อนป้ายชื่อ',
  },
};
