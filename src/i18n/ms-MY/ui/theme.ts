/*
 * Supplies Malay text for choosing theme colours and corner rounding.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * color.label is a heading among colour names, so listings must skip it.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'Biru',
    cyan: 'Sian',
    green: 'Hijau',
    label: 'Warna',
    orange: 'Jingga',
    red: 'Merah',
    rose: 'Merah jambu',
    violet: 'Ungu',
    yellow: 'Kuning',
    zinc: 'Kelabu',
  },
  radius: 'Lengkung Bucu',
  title: {
    label: 'Tema',
    sub: 'Pilih warna dan bucu paparan',
  },
};
