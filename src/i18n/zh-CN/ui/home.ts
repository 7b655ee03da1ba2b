/*
 * Labels the home screen's floating controls in Simplified Chinese: collapse, expand and hide
 * text.
 */
import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: '收起',
    expand: '展开',
    hideLabels: '隐藏文字',
  },
};
