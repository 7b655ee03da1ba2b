/*
 * Polish names for the theme colours and corner settings.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * Inside color, label is the heading rather than a colour, so skip it when listing choices.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'Błękit',
    cyan: 'Turkus',
    green: 'Zieleń',
    label: 'Kolor',
    orange: 'Oranż',
    red: 'Czerwień',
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
