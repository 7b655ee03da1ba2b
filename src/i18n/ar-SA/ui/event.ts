/*
 * Supplies the Arabic texts for events: sign-in days, the leveling fund, the monthly pass,
 * invitations and timed exchange. Most rules are written out as fixed sentences, so their numbers
 * do not follow configuration. Only the day label and the invite code limits take values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * `expBonusTip` fixes a 30% bonus for players more than 10 levels below the top level: with a top
 * of 60, level 49 qualifies and level 50 does not. `helpTip` likewise fixes 30 days per purchase.
 * The invitation tips state twice that Apple or Google sign-in is needed and that each such
 * account can join once, so edit both. Keep the `[feat:campaign]` marker in `dropTip` unchanged.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'استلم جميع المكافآت للحصول على المكافأة الأخيرة',
  },
  checkIn: {
    day: 'اليوم الحالي',
  },
  go: 'اذهب',
  levelingFund: {
    expBonusTip:
      'بعد التفعيل، تزداد خبرة اللاعب المكتسبة بنسبة 30٪ ما دام مستواك أدنى بأكثر من 10 مستويات من أعلى مستوى في تصنيفي الحملة وقوة القتال. يُحدَّث أعلى مستوى دوريًا.',
    totalBasic: 'إجمالي المكافآت الأساسية',
    totalExtra: 'إجمالي المكافآت الإضافية',
    totalRewards: 'إجمالي المكافآت',
  },
  monthlyPass: {
    dailyGain: 'المكافآت اليومية',
    gain: 'مكافأة فورية',
    helpTip: 'كل عملية شراء تمدد الحصول على المكافآت 30 يومًا.',
    remainingDays: 'الأيام المتبقية',
  },
  payDays: {
    days: 'الأيام',
  },
  paySum: {
    amount: 'إجمالي الإنفاق',
  },
  remaining: 'المتبقي',
  sevenDayQuest: {
    nthDay: createTemplate('اليوم {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'صيغة رمز الدعوة غير صالحة',
      max: createTemplate(
        'يجب ألا يتجاوز رمز الدعوة {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
      ),
      min: createTemplate(
        'يجب ألا يقل رمز الدعوة عن {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
      ),
      placeholder: 'أدخل رمز الدعوة',
    },
    link: 'ربط',
    linked: 'مرتبط',
    linkTip:
      'أدخل رمز دعوة واربطه لاستلام مكافآت المستوى (يلزم الدخول عبر Apple أو Google؛ ويمكن لكل حساب Apple أو Google الانضمام مرة واحدة فقط).',
    referralEmpty: 'لا يوجد أصدقاء مدعوون بعد',
    referralList: 'قائمة المدعوين',
    rewardsRefereeTip: 'ارفع مستواك لفتح مكافآت كل درجة',
    rewardsReferrerTip1:
      'شارك المعرّف أدناه مع أصدقائك ليرتبطوا بك. يمكنك دعوة عدة أصدقاء (عليهم الدخول عبر Apple أو Google؛ ويمكن لكل حساب Apple أو Google الانضمام مرة واحدة فقط).',
    rewardsReferrerTip2: 'كلما ارتفع مستوى أحد أصدقائك، يمكنك استلام صندوق مكافأة للدرجة المقابلة.',
    type: {
      referee: 'مكافأة المدعو',
      referrer: 'مكافأة الداعي',
    },
  },
  timedExchange: {
    dialog: 'التبادل المؤقت',
    dropTip: 'قد تُسقط مكافآت [feat:campaign] دون اتصال عناصر للتبادل.',
    inactive: 'حدث التبادل هذا غير نشط الآن.',
    tips: 'يمكنك الاحتفاظ بالعناصر وانتظار الجولة التالية من الحدث لاستبدالها',
  },
};
