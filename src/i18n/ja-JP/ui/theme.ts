import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: '青',
    cyan: '水色',
    green: '緑',
    label: '色',
    orange: '橙',
    red: '赤',
    rose: 'ローズ',
    violet: '紫',
    yellow: '黄',
    zinc: '灰',
  },
  radius: '角の丸み',
  title: {
    label: 'テーマ',
    sub: '画面の色と角の形を選べます',
  },
};
