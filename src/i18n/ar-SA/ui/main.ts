/*
 * Supplies the Arabic tab labels; the English object's type dictates which keys must exist.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'المغامرة',
    bag: 'الحقيبة',
    campaign: 'الحملة',
    character: 'الشخصية',
    hero: 'الأبطال',
    home: 'الرئيسية',
    social: 'التواصل',
  },
};
