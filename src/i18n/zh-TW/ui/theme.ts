import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: '藍色',
    cyan: '青色',
    green: '綠色',
    label: '顏色',
    orange: '橙色',
    red: '紅色',
    rose: '玫瑰紅',
    violet: '紫色',
    yellow: '黃色',
    zinc: '灰色',
  },
  radius: '圓角',
  title: {
    label: '主題',
    sub: '選擇介面的顏色與圓角',
  },
};
