/*
 * Builds the Arabic labels for game features, rankings, privileges, difficulties, events, claim
 * states and map actions. Each map goes to a helper together with the enum it describes.
 * `enumNames` takes arrays whose first string is the name and whose optional second string adds
 * detail, while `enumTexts` takes one plain string per key. The maps share no state, so their
 * order is free.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  ClaimStatus,
  Difficulty,
  EventCategory,
  FeatureType,
  LeaderboardType,
  MenuType,
  PrivilegeType,
} from '@/proto-enums';

/**
 * The keys double as link targets: UI texts hold markers such as `[feat:campaign]` and
 * `[feat:auction]`. Only `diamondStore` has a second string, which words the feature as an action,
 * buying diamonds.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['الحلبة'],
  artifact: ['القطعة الأثرية'],
  dailyQuest: ['المهام اليومية'],
  event: ['الحدث'],
  expedition: ['الحملة الاستكشافية'],
  treasure: ['صيد الكنوز'],
  guild: ['النقابة'],
  heroManagement: ['إدارة الأبطال'],
  leaderBoard: ['التصنيف'],
  lineup: ['التشكيلة'],
  achievement: ['الإنجازات'],
  diamondStore: ['متجر الألماس', 'شراء الألماس'],
  store: ['المتجر'],
  summonHero: ['استدعاء الأبطال'],
  bounty: ['مهام المكافآت'],
  tower: ['البرج المنسي'],
  trial: ['اختبارات'],
  travel: ['السفر'],
  wheel: ['عجلة الحظ'],
  solitary: ['زنزانة الوحدة'],
  battlePass: ['تذكرة القتال'],
  adventure: ['المغامرة'],
  campaign: ['الحملة'],
  auction: ['دار المزاد'],
  teamArena: ['حلبة الفريق'],
  worldBoss: ['زعيم العالم'],
  community: ['المجتمع'],
});

/**
 * The second string says what the ranking counts: stage for `campaign`, floor for `tower`, points
 * for `arena`. Names that also occur in `featureType` use the same wording, so change both
 * together.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['الحملة', 'المرحلة'],
  combatPower: ['قوة القتال', 'القوة'],
  arena: ['الحلبة', 'النقاط'],
  guild: ['النقابة', 'المستوى'],
  tower: ['البرج المنسي', 'الطابق'],
  heroCodex: ['سجل الأبطال', 'المُفعّل'],
  achievement: ['الإنجازات', 'العدد'],
  treasure: ['صيد الكنوز', 'النقاط'],
  solitary: ['زنزانة الوحدة', 'الطابق'],
  teamArena: ['حلبة الفريق', 'النقاط'],
  travel: ['السفر', 'الخطوات'],
});

/**
 * Labels only: no amount or placeholder is in the text, so the value has to be shown beside it.
 * The `idle*` keys are worded as offline time and offline gains.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'سعة حقيبة الأبطال',
  arenaFreeTimes: 'محاولات الحلبة اليومية المجانية',
  fastLootTimes: 'محاولات المكافأة السريعة المجانية',
  bountyQuestExt: 'سعة مهام المكافآت',
  buyGoldBonus: 'زيادة الذهب عند الشراء',
  buyHeroExpBonus: 'زيادة خبرة البطل عند الشراء',
  idleDurationExt: 'مدة عدم الاتصال',
  idleGoldBonus: 'زيادة الذهب دون اتصال',
  idleExpBonus: 'زيادة الخبرة دون اتصال',
  idleHeroExpBonus: 'زيادة خبرة البطل دون اتصال',
  trialBuyTimes: 'مرات شراء الاختبار',
  dawnBoxExt: 'عدد مواقع صندوق الفجر',
  gearBagExt: 'خانات إضافية لحقيبة العتاد',
  travelRestoreExt: 'مرات استعادة السفر اليومية الإضافية',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'سهل',
  normal: 'عادي',
  hard: 'صعب',
  crazy: 'جنوني',
  nightmare: 'كابوس',
  despair: 'اليأس',
  death: 'الموت',
  hell: 'الجحيم',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'مستمرة',
  timed: 'محدودة المدة',
  beginner: 'للمبتدئين',
});

/**
 * `claimable` and `claimed` use the same words as in `mailStatus`; keep them alike so rewards read
 * the same in both places.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'متاح',
  active: 'جاري',
  claimable: 'للاستلام',
  failed: 'فشل',
  claimed: 'تم الاستلام',
});

export const menuType = enumTexts(MenuType, {
  attack: 'هجوم',
  buy: 'شراء',
  interact: 'تفاعل',
  pick: 'التقاط',
  quest: 'مهمة',
  talk: 'تحدث',
  travel: 'سفر',
});
