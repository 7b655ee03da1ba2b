/*
 * Turkish labels for choosing a colour theme and corner radius; the `typeof english.theme`
 * annotation makes a missing key a compile error.
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Mavi',
    cyan: 'Camgöbeği',
    green: 'Yeşil',
    label: 'Renk',
    orange: 'Turuncu',
    red: 'Kırmızı',
    rose: 'Gül',
    violet: 'Mor',
    yellow: 'Sarı',
    zinc: 'Gri',
  },
  radius: 'Köşe Yuvarlaklığı',
  title: {
    label: 'Tema',
    sub: 'Arayüzün renklerini ve köşelerini seçin',
  },
};
