/*
 * Contains the Arabic texts of the prize wheel and its two variants.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The multiplication sign stays outside the placeholder, so a value of 10 gives "×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('تدوير ×{1}'),
  buyLuckySilver: 'شراء عملات الحظ الفضية',
  helpTips: [
    'استخدم عملات الحظ الفضية أو الألماس لتدوير العجلة وكسب المكافآت.',
    'تقدم العجلة المميزة مكافآت أفضل لكنها أعلى تكلفة.',
    'تمنح أهداف التدوير الأسبوعية مكافآت إضافية.',
  ],
  refreshTitle: 'تأكيد التحديث',
  skipAnim: 'تخطي الحركة',
  weeklySpins: 'تدوير الأسبوع',
  wheelBasic: 'أساسية',
  wheelPremium: 'مميزة',
};
