/*
 * Supplies the Arabic campaign texts, including idle and fast rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Durations are spelled out here because the preceding words require ساعتين and ثانيتين, while the
 * shared `hours` and `seconds` use ساعتان and ثانيتان. For `idleGain`, 60 takes `many` and gives
 * "60 ثانية".
 */
export const campaign: typeof english.campaign = {
  challenge: 'تحدٍ',
  clearGain: 'مكافأة الاجتياز',
  fastReward: {
    desc: createTemplate(
      'احصل فورًا على مكافآت الخمول لمدة {1, plural, =0 {0 ساعة} =1 {ساعة واحدة} =2 {ساعتين} few {# ساعات} many {# ساعة} other {# ساعة}}',
    ),
    label: 'المكافأة السريعة',
    remaining: 'المتبقي اليوم',
  },
  helpTips: ['تمنح مراحل الحملة مكافآت خمول بمرور الوقت.', 'تُفتح الصعوبة الأعلى بعد اجتياز الصعوبة السابقة.'],
  idleGain: createTemplate(
    'مكافآت كل {1, plural, =0 {0 ثانية} =1 {ثانية واحدة} =2 {ثانيتين} few {# ثوانٍ} many {# ثانية} other {# ثانية}}',
  ),
  progress: 'التقدم',
  stageGain: 'مكافآت المرحلة',
  status: {
    inProgress: 'جارية',
    notStarted: 'لم تبدأ',
  },
};
