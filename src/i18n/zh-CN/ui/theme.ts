/*
 * Names the theme colours and corner radius in Simplified Chinese; zinc is shown simply as grey.
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: '蓝色',
    cyan: '青色',
    green: '绿色',
    label: '颜色',
    orange: '橙色',
    red: '红色',
    rose: '玫红',
    violet: '紫色',
    yellow: '黄色',
    zinc: '灰色',
  },
  radius: '圆角',
  title: {
    label: '主题',
    sub: '选择界面的颜色与圆角',
  },
};
