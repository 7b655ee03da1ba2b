/*
 * Supplies the Arabic bag texts, all of them fixed strings, checked against the English shape.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * `empty` has separate messages for identified and unidentified gear, matching the two labels
 * under `gear`.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'لا يوجد عتاد محدد',
    gearUnidentified: 'لا يوجد عتاد غير محدد',
    heroShard: 'لا توجد شظايا أبطال',
    item: 'لا توجد عناصر',
    mount: 'لا توجد مطايا',
    trinket: 'لا توجد زينة',
  },
  gear: {
    identified: 'محدد',
    unidentified: 'غير محدد',
  },
  item: 'عناصر',
  mount: 'مطايا',
  trinket: 'زينة',
};
