import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Asul',
    cyan: 'Cyan',
    green: 'Berde',
    label: 'Kulay',
    orange: 'Kahel',
    red: 'Pula',
    rose: 'Rosas',
    violet: 'Lila',
    yellow: 'Dilaw',
    zinc: 'Abo',
  },
  radius: 'Bilog ng Kanto',
  title: {
    label: 'Tema',
    sub: 'Piliin ang kulay at kanto ng interface',
  },
};
