/*
 * Builds the Turkish labels for game features, leaderboards, privileges, difficulties, events,
 * claim states and menu actions. Each table passes a proto enum together with texts keyed by its
 * member names. enumNames takes arrays with a name and an optional second string, while enumTexts
 * takes one string per member. The tables are built once, when the module loads.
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
 * The second string is optional, and here only diamondStore has one: the store is named "Elmas
 * Mağazası" and the extra text reads as a call to buy diamonds.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Eser'],
  dailyQuest: ['Günlük Görev'],
  event: ['Etkinlik'],
  expedition: ['Keşif'],
  treasure: ['Hazine Avı'],
  guild: ['Lonca'],
  heroManagement: ['Kahraman Yönetimi'],
  leaderBoard: ['Sıralama'],
  lineup: ['Diziliş'],
  achievement: ['Başarı'],
  diamondStore: ['Elmas Mağazası', 'Elmas Satın Al'],
  store: ['Mağaza'],
  summonHero: ['Kahraman Çağır'],
  bounty: ['Ödül Avı'],
  tower: ['Unutulmuş Kule'],
  trial: ['Deneme'],
  travel: ['Seyahat'],
  wheel: ['Şans Çarkı'],
  solitary: ['Yalnız Zindan'],
  battlePass: ['Savaş Bileti'],
  adventure: ['Macera'],
  campaign: ['Sefer'],
  auction: ['Açık Artırma Evi'],
  teamArena: ['Takım Arenası'],
  worldBoss: ['Dünya Patronu'],
  community: ['Topluluk'],
});

/**
 * Here the second string names what a board ranks by: points for arena, floors for tower, steps
 * for travel. It must suit the ranked number, not repeat the feature name, although for
 * achievement both happen to be the same word.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Sefer', 'Aşama'],
  combatPower: ['Savaş Gücü', 'Güç'],
  arena: ['Arena', 'Puan'],
  guild: ['Lonca', 'Seviye'],
  tower: ['Unutulmuş Kule', 'Kat'],
  heroCodex: ['Kahraman Koleksiyonu', 'Etkinleştirildi'],
  achievement: ['Başarı', 'Başarı'],
  treasure: ['Hazine Avı', 'Puan'],
  solitary: ['Yalnız Zindan', 'Kat'],
  teamArena: ['Takım Arenası', 'Puan'],
  travel: ['Seyahat', 'Adım'],
});

/**
 * These are noun phrases that name a perk without its amount, so the value has to be shown beside
 * them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Kahraman çantası ekstra kapasite sınırı',
  arenaFreeTimes: 'Arena günlük ekstra ücretsiz hak',
  fastLootTimes: 'Ücretsiz Hızlı Ödül hakkı',
  bountyQuestExt: 'Ödül görevi sayısı üst sınırı',
  buyGoldBonus: 'Altın satın alımında ekstra bonus',
  buyHeroExpBonus: 'Kahraman deneyimi satın alımında ekstra bonus',
  idleDurationExt: 'Çevrimdışı süre',
  idleGoldBonus: 'Çevrimdışı altın bonusu',
  idleExpBonus: 'Çevrimdışı EXP bonusu',
  idleHeroExpBonus: 'Çevrimdışı kahraman EXP bonusu',
  trialBuyTimes: 'Deneme satın alımları',
  dawnBoxExt: 'Şafak Kutusu Kayıt Sayısı',
  gearBagExt: 'Ek Ekipman Çantası Yuvası',
  travelRestoreExt: 'Ek Günlük Seyahat Geri Yükleme',
});

/**
 * "Normal" is spelled as in English and is among the sameTexts of the language check.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Kolay',
  normal: 'Normal',
  hard: 'Zor',
  crazy: 'Çılgın',
  nightmare: 'Kabus',
  despair: 'Umutsuzluk',
  death: 'Ölüm',
  hell: 'Cehennem',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'Devam eden',
  timed: 'Süreli',
  beginner: 'Başlangıç',
});

/**
 * claimable and claimed use the same words as mailStatus, which keeps rewards and mail consistent;
 * change them together.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Mevcut',
  active: 'Devam',
  claimable: 'Alınabilir',
  failed: 'Başarısız',
  claimed: 'Alındı',
});

/**
 * Most entries are commands, so attack is "Saldır" here, while the attribute of that name uses the
 * noun "Saldırı".
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Saldır',
  buy: 'Satın al',
  interact: 'Etkileşim',
  pick: 'Al',
  quest: 'Görev',
  talk: 'Konuş',
  travel: 'Seyahat',
});
