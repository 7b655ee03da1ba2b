/*
 * Holds the Arabic names of the theme colors and the related labels, with keys fixed by the
 * English table.
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'أزرق',
    cyan: 'سماوي',
    green: 'أخضر',
    label: 'اللون',
    orange: 'برتقالي',
    red: 'أحمر',
    rose: 'وردي',
    violet: 'بنفسجي',
    yellow: 'أصفر',
    zinc: 'رمادي',
  },
  radius: 'استدارة الزوايا',
  title: {
    label: 'المظهر',
    sub: 'اختر ألوان الواجهة وزواياها',
  },
};
