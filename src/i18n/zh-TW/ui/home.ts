/*
 * Labels for collapsing, expanding and hiding the text of home controls.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: '收起',
    expand: '展開',
    hideLabels: '隱藏文字',
  },
};
