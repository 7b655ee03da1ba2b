/*
 * Builds the Thai labels for gameplay enums by handing each enum, with a table keyed by member
 * name, to one of two shared helpers. `enumNames` takes arrays holding a name and sometimes a
 * second string, while `enumTexts` takes a single string per member. The tables don't depend on
 * each other, but several reuse the same feature words, so a renamed feature needs the same change
 * in each.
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
 * Even a lone name stays in an array, the shape this helper is given. Only `diamondStore` has a
 * second string, "ซื้อเพชร", which words the feature as the act of buying diamonds.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['อารีน่า'],
  artifact: ['อาร์ติแฟกต์'],
  dailyQuest: ['เควสรายวัน'],
  event: ['กิจกรรม'],
  expedition: ['การสำรวจ'],
  treasure: ['แดนสมบัติ'],
  guild: ['กิลด์'],
  heroManagement: ['จัดการฮีโร่'],
  leaderBoard: ['อันดับ'],
  lineup: ['จัดทีม'],
  achievement: ['ความสำเร็จ'],
  diamondStore: ['ร้านเพชร', 'ซื้อเพชร'],
  store: ['ร้านค้า'],
  summonHero: ['อัญเชิญฮีโร่'],
  bounty: ['เควสค่าหัว'],
  tower: ['หอคอยที่ถูกลืม'],
  trial: ['การทดสอบ'],
  travel: ['การเดินทาง'],
  wheel: ['วงล้อนำโชค'],
  solitary: ['ดันเจี้ยนโดดเดี่ยว'],
  battlePass: ['แบทเทิลพาส'],
  adventure: ['ผจญภัย'],
  campaign: ['แคมเปญ'],
  auction: ['โรงประมูล'],
  teamArena: ['ทีมอารีน่า'],
  worldBoss: ['บอสโลก'],
  community: ['ชุมชน'],
});

/**
 * The second string names the quantity being ranked, not a description: `tower` pairs its name
 * with "ชั้น" (floor), `guild` with "เลเวล" (level).
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['แคมเปญ', 'ด่าน'],
  combatPower: ['พลังรบ', 'พลังรบ'],
  arena: ['อารีน่า', 'คะแนน'],
  guild: ['กิลด์', 'เลเวล'],
  tower: ['หอคอยที่ถูกลืม', 'ชั้น'],
  heroCodex: ['สมุดภาพฮีโร่', 'เปิดแล้ว'],
  achievement: ['ความสำเร็จ', 'จำนวน'],
  treasure: ['สมบัติ', 'คะแนน'],
  solitary: ['ดันเจี้ยนโดดเดี่ยว', 'ชั้น'],
  teamArena: ['ทีมอารีน่า', 'คะแนน'],
  travel: ['การเดินทาง', 'ก้าว'],
});

/**
 * The `idle…` members are worded as offline time and offline bonuses, so the four labels read as
 * one group.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'ความจุกระเป๋าฮีโร่',
  arenaFreeTimes: 'สิทธิ์อารีน่าฟรีรายวัน',
  fastLootTimes: 'สิทธิ์รางวัลด่วนฟรี',
  bountyQuestExt: 'ความจุเควสค่าหัว',
  buyGoldBonus: 'โบนัสซื้อทอง',
  buyHeroExpBonus: 'โบนัสซื้อ EXP ฮีโร่',
  idleDurationExt: 'ระยะเวลาออฟไลน์',
  idleGoldBonus: 'โบนัสทองออฟไลน์',
  idleExpBonus: 'โบนัส EXP ออฟไลน์',
  idleHeroExpBonus: 'โบนัส EXP ฮีโร่ออฟไลน์',
  trialBuyTimes: 'จำนวนซื้อการทดสอบ',
  dawnBoxExt: 'จำนวนบันทึกกล่องรุ่งอรุณ',
  gearBagExt: 'ช่องกระเป๋าอุปกรณ์เพิ่ม',
  travelRestoreExt: 'จำนวนฟื้นฟูการเดินทางรายวันเพิ่ม',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'ง่าย',
  normal: 'ปกติ',
  hard: 'ยาก',
  crazy: 'บ้าคลั่ง',
  nightmare: 'ฝันร้าย',
  despair: 'สิ้นหวัง',
  death: 'ความตาย',
  hell: 'นรก',
});

/**
 * `common` is worded as "ongoing", the counterpart of the time-limited label on `timed`.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'ต่อเนื่อง',
  timed: 'จำกัดเวลา',
  beginner: 'มือใหม่',
});

/**
 * Thai uses "รับ" both for accepting a quest and for collecting a reward. The wording therefore
 * has to keep `acceptable` ("พร้อมรับ") apart from `claimable` ("รับได้").
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'พร้อมรับ',
  active: 'กำลังทำ',
  claimable: 'รับได้',
  failed: 'ล้มเหลว',
  claimed: 'รับแล้ว',
});

/**
 * `travel` is the verb "เดินทาง" here, unlike the noun "การเดินทาง" that names the feature above.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'โจมตี',
  buy: 'ซื้อ',
  interact: 'โต้ตอบ',
  pick: 'เก็บ',
  quest: 'เควส',
  talk: 'พูดคุย',
  travel: 'เดินทาง',
});
