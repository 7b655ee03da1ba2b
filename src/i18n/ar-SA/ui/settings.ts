/*
 * Contains the Arabic texts of the settings, nested by topic such as account, animation and audio.
 * The nesting is part of the contract: the annotation with the English type rejects a text that is
 * moved to another group, left out or added under a new key. None of the texts has a placeholder,
 * so they are plain strings.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Several texts promise a behavior and must change together with it: a deleted account can't be
 * restored, and unlinking ends that way to log in. The need to verify the email before claiming
 * the link reward is stated twice, in `rewardDesc` and `rewardEmailVerifyTip`, so keep both in
 * step. The code goes to the current email in `verifyTip`, but to the linked email in `emailTip`.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'إنشاء حساب',
    deleteAccount: 'حذف الحساب',
    deleteAccountTips: 'لا يمكن استعادة الحسابات المحذوفة. وعند التسجيل من جديد عليك إنشاء شخصية جديدة.',
    deleteCheckbox: 'أفهم ما سبق وأؤكد الحذف',
    guestWarning:
      'أنت مسجل كزائر. تضيع حسابات الزوار بسهولة ولا يمكن استعادتها. يُرجى إنشاء حساب أو ربط بريد إلكتروني.',
    label: 'الحساب',
    link: {
      apple: 'ربط حساب Apple',
      changeEmail: 'تغيير البريد الإلكتروني',
      email: 'ربط البريد الإلكتروني',
      google: 'ربط حساب Google',
      rewardDesc: 'اربط بريدًا إلكترونيًا أو حساب Google أو Apple وتحقق من البريد لاستلام المكافآت',
      rewardEmailVerifyTip: 'يجب التحقق من البريد الإلكتروني قبل استلام المكافآت',
      rewardTitle: 'مكافأة الربط',
      unlink: 'إلغاء الربط',
      unlinkTip: 'بعد إلغاء الربط، لن يمكن استخدام طريقة الدخول هذه لهذا الحساب. هل تريد المتابعة؟',
      unverified: 'غير مؤكد',
      verify: 'تأكيد',
      verifyTip: 'سيُرسل رمز تحقق إلى بريدك الإلكتروني الحالي',
    },
    password: {
      byCurrent: 'التغيير بكلمة المرور الحالية',
      byEmail: 'التغيير برمز البريد الإلكتروني',
      change: 'تغيير',
      create: 'إنشاء',
      emailTip: 'سيُرسل رمز تحقق إلى بريدك الإلكتروني المرتبط',
      new: 'كلمة المرور الجديدة',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'تجاهل المهام المتاحة أثناء التحرك التلقائي',
  },
  animation: {
    battleScene: 'مؤثرات مشهد المعركة',
    page: {
      auto: 'تلقائي',
      fadeUp: 'ظهور للأعلى',
      label: 'الانتقال بين الصفحات',
      off: 'إيقاف',
      slideSideways: 'انزلاق جانبي',
    },
    ui: 'حركة الواجهة',
  },
  appUpdate: {
    label: 'تحديث',
  },
  audio: {
    bgmBattle: 'موسيقى المعركة',
    bgmGame: 'موسيقى اللعبة',
    effectBattle: 'مؤثرات المعركة الصوتية',
    effectGame: 'مؤثرات اللعبة الصوتية',
    label: 'إعدادات الصوت',
  },
  avatar: {
    dialog: 'اختيار الصورة الرمزية',
    empty: 'لا توجد صور رمزية متاحة',
  },
  copied: 'تم النسخ بنجاح',
  darkMode: 'الوضع الداكن',
  homeBrightness: 'سطوع الرئيسية',
  player: {
    label: 'اللاعب',
  },
  system: {
    label: 'النظام',
    language: 'اللغة',
    reloadApp: 'إعادة تشغيل التطبيق',
    resetToDefault: 'استعادة الافتراضي',
    sections: {
      game: 'إعدادات اللعبة',
      interface: 'إعدادات الواجهة',
      theme: 'تخصيص المظهر',
    },
  },
  uiScale: 'حجم الواجهة',
  update: {
    label: 'تحديث',
  },
  vip: {
    label: 'VIP',
    title: 'مستوى VIP الخاص بي',
  },
};
