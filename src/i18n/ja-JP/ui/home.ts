import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: '閉じる',
    expand: '開く',
    hideLabels: 'ラベルを隠す',
  },
};
