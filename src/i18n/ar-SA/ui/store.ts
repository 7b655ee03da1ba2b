/*
 * Gives the Arabic store texts, with a template for the price before a discount.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * The numeric keys select the tab labels, so moving a text to another number labels the wrong tab.
 */
export const store: typeof english.store = {
  before: createTemplate('قبل الخصم {1}'),
  general: {
    freeTimes: 'مجاني',
  },
  gold: {
    vipBonusTips: 'تشمل الكميات زيادة VIP',
  },
  limit: 'الحد',
  purchase: 'شراء',
  soldOut: 'نفد',
  tabs: {
    0: 'الذهب',
    1: 'عام',
    2: 'يومي',
    3: 'الحلبة',
    4: 'الاستكشاف',
    5: 'النقابة',
    6: 'الأبطال',
    7: 'العجلة',
    8: 'الاستدعاء',
    9: 'التذكرة',
  },
};
