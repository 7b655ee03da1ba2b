/*
 * Gives Vietnamese labels for collapsing, expanding and hiding labels.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: 'Thu gọn',
    expand: 'Mở rộng',
    hideLabels: 'Ẩn nhãn',
  },
};
