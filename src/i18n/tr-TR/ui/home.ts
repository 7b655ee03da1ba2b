import type * as english from '@/i18n/en-US/ui/home';

export const home: typeof english.home = {
  fab: {
    collapse: 'Daralt',
    expand: 'Genişlet',
    hideLabels: 'Etiketleri gizle',
  },
};
