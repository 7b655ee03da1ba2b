/*
 * Describes conditions in Arabic, such as quest goals and unlock requirements, with one template
 * per member name of CondType. The values of a condition fill the placeholders, and tags fetch the
 * names of features, items and enum values from other tables. Most counted texts choose a word
 * form by the target: 1 and 2 are expressed by the noun alone, and larger numbers are printed
 * before it. Other texts put the number after a colon, which avoids the agreement between number
 * and noun. While most entries state what has to be reached, regionOpen and killedAt describe what
 * currently stands in the way.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Arabic uses few for 3 to 10 and many for 11 to 99, also at the end of larger numbers such as
 * 103. A target of 5 in arenaTimes gives "5 مرات"; 15 has no many form there and falls back to
 * other, "15 مرة". Heroes need the many form because their noun changes: "15 بطلًا". Optional
 * details vanish through an empty variant: a star of -1 and a quality of null print nothing, while
 * a star of 5 adds "من فئة 5 نجوم". These additions start with their own space, so the text before
 * them must not end with one.
 */
export const condType = enumTemplates(CondType, {
  not: 'ليس',
  and: 'و',
  or: 'أو',
  never: 'أبدًا',
  always: 'دائمًا',
  arenaScore: 'بلوغ {target, plural, few {{target} نقاط} other {{target} نقطة}} في [feat:arena]',
  arenaTimes:
    'تحدي [feat:arena] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  arenaWinTimes:
    'الفوز في {target, plural, =1 {معركة واحدة} =2 {معركتين} few {{target} معارك} other {{target} معركة}} في [feat:arena]',
  authed: 'تم تسجيل الدخول',
  bountyClaimed:
    'إكمال {target} من [feat:bounty]{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: 'اجتياز مرحلة {target} في [feat:campaign]',
  gold: 'الحصول على {target} ذهب',
  combatPower: 'بلوغ قوة قتال {target}',
  costDiamond:
    'إنفاق {target, plural, =1 {ماسة واحدة} =2 {ماستين} few {{target} ماسات} other {{target} ماسة}}',
  dailyQuest: 'إكمال [feat:dailyQuest]: {target}',
  diamond:
    'الحصول على {target, plural, =1 {ماسة واحدة} =2 {ماستين} few {{target} ماسات} other {{target} ماسة}}',
  gearForge:
    'صهر العتاد {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  gearTotal: 'الحصول على عتاد{quality, select, null {} other { ([enum:quality.{quality}])}}: {target}',
  expeditionStage:
    'اجتياز مرحلة {target} في [feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}',
  expeditionTimes:
    'تحدي [feat:expedition] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  fastLoot:
    'استخدام المكافأة السريعة {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  friendshipSent:
    'إرسال [item:10017] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  guildBuff: 'رفع [cfg:guildBuff.{cfgId}] إلى المستوى {target}',
  guildDonate:
    'التبرع في [feat:guild] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  hasAuthority: 'لديه الإذن المطلوب',
  hasGuild: 'الانضمام إلى [feat:guild]',
  hasRole: 'لديه الدور المطلوب',
  heroFuse:
    'دمج {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}}{star, plural, =-1 {} few { من فئة {star} نجوم} other { من فئة {star} نجمة}}',
  heroAscend:
    'ترقية {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}}{star, plural, =-1 {} few { من فئة {star} نجوم} other { من فئة {star} نجمة}}',
  heroDisassemble:
    'تفكيك {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}}',
  heroGem: 'جواهر أبطال بجودة [enum:quality.{quality}]: {target}',
  heroLevel: 'أبطال بلغوا [tpl:level:{level}]: {target}',
  heroSummon:
    'الحصول على {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}} من [enum:cmdSource.{source}]',
  heroTotal:
    'الحصول على {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}}{star, plural, =-1 {} few { من فئة {star} نجوم} other { من فئة {star} نجمة}}',
  item: 'امتلاك [item:{cfgId}]: {target}',
  level: 'بلوغ المستوى {target}',
  lootTimes:
    'استلام مكافآت [feat:campaign] دون اتصال {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  vipExp: 'كسب {target} من خبرة VIP',
  paidId:
    'شراء [cfg:payment.{cfgId}.name] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  playTime: 'مدة الاتصال: {target}',
  shopBuy:
    'الشراء من [enum:shopType.{shopType}] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  time: '{timeType, select, 2 {مدة اللعب: [readable:{target}]} other {في وقت محدد}}',
  timeRange: 'نطاق زمني',
  towerLevel: 'بلوغ الطابق {target} في [feat:tower]',
  treasureBoss:
    '[feat:treasure]: الصيد {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  trialTimes: 'إكمال [feat:trial]: {target}',
  vipLevel: 'بلوغ VIP {target}',
  wheelHero:
    'الحصول على {target, plural, =1 {بطل واحد} =2 {بطلين} few {{target} أبطال} many {{target} بطلًا} other {{target} بطل}}{star, plural, =-1 {} few { من فئة {star} نجوم} other { من فئة {star} نجمة}} من [feat:wheel]',
  wheelTimes:
    'تدوير [feat:wheel] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  solitaryStage: 'بلوغ الطابق {target} في [feat:solitary]{daily, select, true { (يومي)} other {}}',
  guildBossTimes:
    'تحدي زعيم النقابة {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  dawnBoxRecord:
    'تسجيل {target, plural, =1 {موقع واحد} =2 {موقعين} few {{target} مواقع} other {{target} موقعًا}} في صندوق الفجر',
  gearIdentified: 'الحصول على عتاد محدد: {target}',
  goal: '',
  interact:
    'التحدث مع [npc:{cfgId}] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
  killNpc: 'هزيمة [npc:{cfgId}]: {target}',
  killedAt: '[npc:{cfgId}] في فترة الانتظار',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: 'لم تُفتح بعد: [cfg:map.{cfgId}.name]',
  teamArenaTimes:
    'تحدي [feat:teamArena] {target, plural, =1 {مرة واحدة} =2 {مرتين} few {{target} مرات} other {{target} مرة}}',
});
