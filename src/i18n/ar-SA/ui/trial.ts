/*
 * Gives the Arabic trial texts, which contrast claiming one reward without a battle with fighting
 * for multiplied rewards.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'استلام سريع',
  claimHint: 'تخطَّ المعركة واستلم مكافأة واحدة. يستهلك محاولة واحدة.',
  matchHint: 'اربح للحصول على مكافآت مضاعفة؛ ولا تستهلك الهزيمة محاولات. تواجه تشكيلات بقوة قتال مقاربة.',
  skipBattle: 'تخطي المعركة',
  trialExp: 'اختبار الخبرة',
  trialGold: 'اختبار الذهب',
  trialHero: 'اختبار الأبطال',
};
