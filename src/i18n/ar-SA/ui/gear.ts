/*
 * Supplies the Arabic gear texts: wearing, smelting, identifying, selling and unbinding.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * `identifiedViewDesc` adds random quality to what `identifiedViewAttrsDesc` says, so they are not
 * interchangeable. In the `identifySigil` tier text {1} is the quality name and {2} the number of
 * sigils. Despite its key, `loot` is the message for finding nothing. `[feat:auction]` must stay
 * as it is.
 */
export const gear: typeof english.gear = {
  bound: 'مرتبط',
  capacitySubject: 'سعة حقيبة العتاد',
  equip: 'تجهيز',
  equipAll: 'تجهيز الكل',
  forge: 'صهر',
  forgeTitle: 'صهر العتاد',
  identifiedViewAttrsDesc: createTemplate('يكتسب العتاد المحدد عند الحصول عليه من 1 إلى {1} سمات عشوائيًا.'),
  identifiedViewDesc: createTemplate(
    'يكتسب العتاد المحدد عند الحصول عليه من 1 إلى {1} سمات عشوائيًا بجودة عشوائية.',
  ),
  identify: 'تحديد',
  identifyPreviewDesc: createTemplate('يولّد عشوائيًا من 1 إلى {1} سمات بجودة عشوائية'),
  identifySigil: {
    label: 'أدنى جودة',
    none: 'عشوائي',
    tier: createTemplate('{1} على الأقل (الأختام: {2})'),
  },
  identifyTips: 'يرتدي الأبطال العتاد غير المحدد. وبعد تحديده ترتديه شخصيتك.',
  select: 'اختيار',
  sell: {
    confirm: 'تأكيد بيع عتاد ملحمي أو أعلى',
  },
  sellBatch: 'بيع جماعي',
  unbind: 'فك الربط',
  unbindTip: 'بعد فك الربط، يمكن عرض العتاد في [feat:auction] للتداول.',
  unbound: 'غير مرتبط',
  unequip: 'خلع',
  unequipAll: 'خلع الكل',
  loot: 'لم تجد شيئًا',
};
