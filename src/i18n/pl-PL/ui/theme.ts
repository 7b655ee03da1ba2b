import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Szafir',
    cyan: 'Błękit',
    green: 'Zieleń',
    label: 'Kolor',
    orange: 'Oranż',
    red: 'Rubin',
    rose: 'Róż',
    violet: 'Fiolet',
    yellow: 'Żółty',
    zinc: 'Cynk',
  },
  radius: 'Zaokrąglenie rogów',
  title: {
    label: 'Motyw',
    sub: 'Wybierz kolory i rogi interfejsu',
  },
};
