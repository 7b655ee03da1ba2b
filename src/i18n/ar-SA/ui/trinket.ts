/*
 * Supplies the Arabic trinket texts; star and tier upgrades use different words, so players can
 * tell the two apart.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'لا توجد زينة مطابقة',
    label: 'السجل',
    title: 'سجل الزينة',
  },
  disassemble: {
    label: 'تفكيك',
    title: 'تفكيك الزينة',
  },
  maxTier: 'تم بلوغ أعلى درجة',
  revert: {
    label: 'إرجاع',
    title: 'إرجاع الزينة',
  },
  select: 'اختيار',
  upgrade: {
    star: 'تعزيز',
    starTitle: 'تعزيز الزينة',
    tierTitle: 'ترقية الزينة',
  },
};
