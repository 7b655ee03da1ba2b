/*
 * Indonesian text for the theme picker: color names, corner rounding and the heading.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * The label key inside color is the heading, not a selectable color.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'Biru',
    cyan: 'Sian',
    green: 'Hijau',
    label: 'Warna',
    orange: 'Oranye',
    red: 'Merah',
    rose: 'Merah muda',
    violet: 'Ungu',
    yellow: 'Kuning',
    zinc: 'Abu-abu',
  },
  radius: 'Lengkung Sudut',
  title: {
    label: 'Tema',
    sub: 'Pilih warna dan sudut tampilan',
  },
};
