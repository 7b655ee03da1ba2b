import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Blau',
    cyan: 'Cyan',
    green: 'Grün',
    label: 'Farbe',
    orange: 'Orange',
    red: 'Rot',
    rose: 'Rosa',
    violet: 'Violett',
    yellow: 'Gelb',
    zinc: 'Zink',
  },
  radius: 'Eckenrundung',
  title: {
    label: 'Farben und Formen',
    sub: 'Wähle Farben und Ecken der Oberfläche',
  },
};
