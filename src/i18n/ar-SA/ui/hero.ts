/*
 * Supplies the Arabic hero texts: collection, fusion, conversion, gems, rarity, skills and stars.
 * Star thresholds in the descriptions are fixed words, so a change of game rule needs a change
 * here. Templates cover levels, star counts and the generic hero name.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * `generic` drops parts by value: a {2} of 100 leaves out the faction and a {1} of -1 leaves out
 * the stars, so 5 and 100 give "بطل من فئة 5 نجوم". Otherwise the faction comes from a nested
 * marker ending in `.name`, since `factionType` holds pairs. `rarity` has two wordings per number:
 * they agree for 2000, 4000 and 12000 but differ for 6000, 8000 and 10000. `star.level` has no
 * `many` case, so 11 falls to `other`.
 */
export const hero: typeof english.hero = {
  capacitySubject: 'سعة حقيبة الأبطال',
  codex: {
    empty: 'لم يُعثر على أبطال مطابقين',
    label: 'السجل',
  },
  convert: {
    desc: 'حوّل الأبطال من 6 نجوم فما فوق إلى بطل محدد.',
    label: 'تحويل',
  },
  disassemble: {
    confirm: 'تأكيد تفكيك أبطال من 4 نجوم فما فوق',
    label: 'تفكيك',
  },
  faction: {
    counter: 'تفوق الفصائل',
  },
  fuse: {
    desc: 'ادمج أبطال 4 نجوم للحصول على 5 نجوم، وأبطال 5 نجوم للحصول على 6 نجوم.',
    label: 'دمج',
    refundLabel: 'الموارد المُعادة',
  },
  gem: {
    convert: 'تحويل',
    convertTips: 'يولّد أنواع السمات عشوائيًا. لا تُستبدل السمة الحالية إلا بعد التأكيد. الإلغاء لا يعيد المواد.',
    lock: 'قفل السمة',
    refine: 'تكرير',
    refineLimit: 'تم بلوغ حد التكرير',
    refineTips: 'يعزز سمات الجوهرة. لا يغيّر نوع السمة.',
    replace: 'استبدال',
    upgradeLimit: 'تم بلوغ حد الترقية',
    upgradeTips: 'يعزز سمات الجوهرة. فعّل "قفل السمة" لإبقاء نوع السمة كما هو.',
  },
  hero: {
    empty: 'لا يوجد أبطال',
    generic: createTemplate(
      'بطل {2, plural, =100 {} other {[enum:factionType.{2}.name] }}{1, plural, =-1 {} other {من فئة {1} نجوم}}',
    ),
    label: 'بطل',
  },
  level: {
    upgrade: createTemplate('المستوى +{1}'),
    upTitle: 'رفع المستوى',
  },
  material: {
    factions: 'الفصائل المناسبة',
  },
  materialTips: [
    'يعيد تفكيك الأبطال العتاد المجهز والمواد المستهلكة في رفع المستوى والترقية وتعزيز الجواهر وتكريرها.',
  ],
  next: 'البطل التالي',
  previous: 'البطل السابق',
  rarity: {
    2000: 'عادي',
    4000: 'نادر',
    6000: 'ملحمي',
    8000: 'أسطوري',
    10000: 'خرافي',
    12000: 'أبدي',
    label: 'الندرة',
    tip: 'كلما زادت الندرة، زاد عدد آثار العرّاف اللازمة لاستبدال الأبطال في متجر الاستدعاء',
    txt_2000: 'عادي',
    txt_4000: 'نادر',
    txt_6000: 'نادر جدًا',
    txt_8000: 'فائق الندرة',
    txt_10000: 'قمة الندرة',
    txt_12000: 'أبدي',
  },
  replace: {
    desc: 'استبدل أبطال 4 و5 نجوم عشوائيًا.',
    empty: 'لا يوجد أبطال متاحون للاستبدال',
    label: 'استبدال',
  },
  revert: {
    desc: 'أعد البطل إلى حالته الأصلية.',
    label: 'إرجاع',
  },
  select: {
    label: 'اختيار',
    unlockTip: 'هل تؤكد فتح قفل البطل؟',
  },
  shard: 'شظايا',
  skill: {
    label: 'المهارات',
    level: createTemplate('تُفتح عند المستوى {1}'),
    levels: 'معاينة ترقية المهارة',
  },
  star: {
    label: 'النجوم',
    level: createTemplate('{1, plural, =1 {نجمة واحدة} =2 {نجمتان} few {# نجوم} other {# نجمة}}'),
    preview: 'معاينة الترقية',
  },
  tier: {
    ascend: 'ترقية',
  },
};
