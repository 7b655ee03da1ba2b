/*
 * Builds the Arabic labels for assets, gear slots, item actions, shops, summons and payment
 * states. Assets and summons go through `enumNames` because they can carry a description after the
 * name; the others are single strings for `enumTexts`. Slot, faction and feature words recur here
 * from the neighbouring enum maps and should stay the same across them.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each entry pairs a name with what the asset is for. The supplies have story names, so the effect
 * is only clear from the second string: `expeditionEnergy` is "demon blood" and refills energy,
 * `expeditionHeal` is "magic bread" and refills health. The `solitary*` refills speak of the
 * current hero, and `solitaryPoison` of the current boss.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['الإنجازات', 'تُكتسب بإكمال الإنجازات'],
  bountyPoint: ['نقاط المكافأة', 'تُستخدم لقبول مهام المكافآت للحصول على مكافآت وفيرة'],
  gold: ['ذهب', 'العملة الأساسية داخل اللعبة'],
  diamond: ['ألماس', 'العملة المميزة داخل اللعبة'],
  gear: ['عتاد', 'العتاد والأسلحة'],
  exp: ['خبرة', 'ترفع مستوى اللاعب وتفتح محتوى جديدًا'],
  expeditionEnergy: ['دم الشيطان', 'يستعيد طاقة البطل بالكامل'],
  expeditionHeal: ['خبز سحري', 'يستعيد نقاط صحة البطل بالكامل'],
  expeditionRevive: ['حجر الإحياء', 'يُحيي بطلاً ساقطًا'],
  guildExp: ['خبرة النقابة', 'تعكس مستوى تقدم النقابة'],
  hero: ['بطل', 'الشخصيات القابلة للعب'],
  heroExp: ['خبرة البطل', 'تُستخدم لرفع مستوى الأبطال'],
  item: ['عناصر', 'مستهلكات ومواد'],
  summonShard: ['شظايا الاستدعاء', 'تُكتسب من استدعاء الأبطال للاستدعاء المعتمد على الشظايا'],
  trinket: ['زينة', 'إكسسوارات وتمائم'],
  vipExp: ['خبرة VIP', 'ترفع مستوى VIP للحصول على مزايا حصرية'],
  solitaryCoin: ['عملة الوحدة', 'تزيد حد شراء عنصر عشوائي في متجر الوحدة'],
  solitaryEnergy: ['طاقة الوحدة', 'يستعيد طاقة البطل الحالي بالكامل'],
  solitaryHeal: ['شفاء الوحدة', 'يستعيد نقاط صحة البطل الحالي بالكامل'],
  solitaryPoison: ['سم الوحدة', 'يسمم الزعيم الحالي.'],
  identifiedGear: ['عتاد محدد', 'عتاد تم تحديده'],
  mount: ['مطية', 'تزيد سرعة التنقل'],
  crystal: ['بلورة', 'عملة نادرة داخل اللعبة'],
});

/**
 * These slot words also appear under the `gear*` keys of `attrSource`; edit both maps together.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'سلاح',
  ring: 'خاتم',
  helmet: 'خوذة',
  armor: 'درع الجسد',
  belt: 'حزام',
  boots: 'حذاء',
  cloak: 'رداء',
  bracers: 'أساور',
  gloves: 'قفازات',
  shield: 'ترس',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'استخدام',
  assemble: 'دمج',
  summon: 'استدعاء',
});

/**
 * Most names are "shop of" plus the feature's name, so they follow `featureType`; `wheel` uses a
 * shortened form of it.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'متجر الذهب',
  general: 'المتجر العام',
  daily: 'المتجر اليومي',
  arena: 'متجر الحلبة',
  expedition: 'متجر الحملة الاستكشافية',
  guild: 'متجر النقابة',
  hero: 'متجر الأبطال',
  wheel: 'متجر العجلة',
  summon: 'متجر الاستدعاء',
  battlePass: 'متجر تذكرة القتال',
});

/**
 * A key ending in 10 has the same name as its single counterpart, so a screen that offers both
 * must show the count itself. `basic10` and `premium10` have no description; the ten-pull
 * guarantee of a 5-star hero is stated in the text of `premium`. The `seer*` names repeat the
 * faction labels.
 */
export const summonType = enumNames(SummonType, {
  basic: ['أساسي', 'يستدعي أبطالًا من نجمة إلى 5 نجوم'],
  basic10: ['أساسي'],
  premium: ['مميز', 'يستدعي أبطالًا من 3 إلى 5 نجوم. الاستدعاء ×10 يضمن بطلًا من 5 نجوم.'],
  premium10: ['مميز'],
  point: ['شظايا', 'بطل 5 نجوم مضمون'],
  seerUndead: ['الموتى الأحياء'],
  seerUndead10: ['الموتى الأحياء'],
  seerArcane: ['السحر'],
  seerArcane10: ['السحر'],
  seerDemon: ['الهاوية'],
  seerDemon10: ['الهاوية'],
  seerNature: ['الطبيعة'],
  seerNature10: ['الطبيعة'],
  seerLightAndShadow: ['النور/الظل'],
  seerLightAndShadow10: ['النور/الظل'],
});

/**
 * `approved` is not yet success: it reads as payment being processed, and only `completed` reads
 * as paid.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'جارٍ معالجة الدفع',
  completed: 'تم الدفع بنجاح',
  declined: 'فشل الدفع',
  error: 'خطأ في الدفع',
});
