/*
 * Supplies the Arabic artifact texts, checked against the English shape.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * `resetTips` promises that every material except gold is returned, so it must change along with
 * the reset rule.
 */
export const artifact: typeof english.artifact = {
  activate: 'تفعيل',
  helpTips: [
    'تسري سمات القطعة الأثرية على كل أبطال تشكيلتك.',
    'أكمل مهام القطع الأثرية لفتحها؛ وارفع مستواها ودرجتها لتزداد قوة.',
  ],
  questList: 'مهام القطعة الأثرية',
  resetTips: 'إعادة الضبط ترد جميع المواد ما عدا الذهب',
  select: 'اختيار',
  tier: {
    attr: createTemplate('سمات الدرجة {1}'),
    label: 'الدرجة',
    tips: 'يتطلب رفع الدرجة بلوغ المستوى اللازم',
    upgrade: 'رفع الدرجة',
  },
};
