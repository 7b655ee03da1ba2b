import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Niebieski',
    cyan: 'Błękitny',
    green: 'Zielony',
    label: 'Kolor',
    orange: 'Pomarańczowy',
    red: 'Czerwony',
    rose: 'Różany',
    violet: 'Fioletowy',
    yellow: 'Żółty',
    zinc: 'Cynkowy',
  },
  radius: 'Zaokrąglenie rogów',
  title: {
    label: 'Motyw',
    sub: 'Wybierz kolory i rogi interfejsu',
  },
};
