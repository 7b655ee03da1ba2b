/*
 * Supplies the Arabic texts of adventure mode: quests, the dawn box, the wiki and the world map.
 * The English object is imported only as a type, so it costs nothing at run time but makes a
 * missing or extra key a compile error.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * `claimedTips` takes a named value, `name`; the other templates take numbered ones.
 * `recordSummary` adds nothing up: passing 3, 8, 5 and 3 gives "3/8" followed by base 5 + VIP 3,
 * so the caller supplies the total as well as its parts.
 */
export const adventure: typeof english.adventure = {
  accept: 'قبول',
  autoWalkStoppedForAcceptableQuest: 'مهمة جديدة متاحة. توقف التحرك التلقائي. يمكنك تغيير ذلك في الإعدادات.',
  claim: 'استلام',
  claimedTips: createTemplate('اكتملت المهمة: {name}'),
  dawnBox: {
    available: 'تسجيل الموقع',
    desc: 'يسجل صندوق الفجر مواقع على الخريطة. اضغط على موقع مسجل للانتقال إليه بسرعة.',
    label: 'صندوق الفجر',
    pin: 'تثبيت',
    recordSummary: createTemplate('المسجل {1}/{2} (الأساس {3} + VIP {4})'),
  },
  focus: 'إظهار موقعي',
  givenBy: 'من',
  goals: 'أهداف المهمة',
  guide: 'دليل المهمة',
  helpTips: [
    'اقبل المهام من الشخصيات وأكمل أهدافها على الخريطة.',
    'استخدم صندوق الفجر لتسجيل المواقع والعودة إليها بسرعة.',
    'تُظهر خريطة العالم كيف تتصل المناطق؛ عليك زيارة المنطقة لاستكشافها.',
  ],
  nextStep: 'التالي',
  npc: 'الشخصيات',
  players: 'لاعبون آخرون',
  prevStep: 'السابق',
  quest: 'مهمة',
  questsEmpty: 'لا مهام نشطة',
  removeConfirm: 'هل أنت متأكد من رغبتك في التخلي عن هذه المهمة؟',
  returnTo: 'التسليم إلى',
  rewards: 'المكافآت',
  stopAutoWalk: 'إيقاف',
  unlockHint: createTemplate('يُفتح وضع المغامرة عند المستوى {1}'),
  wiki: {
    empty: 'لا توجد نتائج مطابقة',
    label: 'مساعدة',
    transfer: 'انتقال',
    travel: 'اذهب',
  },
  worldMap: {
    desc: 'تُظهر كيف تتصل المناطق الكبرى. تنقّل داخل المنطقة للتحرك فيها.',
    label: 'خريطة العالم',
    regionNotVisited: 'لم تصل إلى هذه المنطقة بعد، ولا يمكنك عرض خريطتها المفصلة.',
  },
};
