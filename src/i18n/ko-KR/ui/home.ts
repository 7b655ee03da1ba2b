import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: '접기',
    expand: '펼치기',
    hideLabels: '이름 숨기기',
  },
};
