/*
 * Builds Traditional Chinese lookup tables for game features, rankings, privileges and states,
 * keyed by enum member name. Tables that may need a second text go through enumNames as arrays,
 * and those with one text go through enumTexts as plain strings.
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

export const featureType = enumNames(FeatureType, {
  arena: ['競技場'],
  artifact: ['神器'],
  dailyQuest: ['每日任務'],
  event: ['活動'],
  expedition: ['遠征'],
  treasure: ['探寶'],
  guild: ['公會'],
  heroManagement: ['英雄管理'],
  leaderBoard: ['排行榜'],
  lineup: ['陣型'],
  achievement: ['成就'],
  diamondStore: ['鑽石商店', ''],
  store: ['商店'],
  summonHero: ['召喚英雄'],
  bounty: ['懸賞'],
  tower: ['遺忘之塔'],
  trial: ['試煉'],
  travel: ['旅行'],
  wheel: ['幸運轉盤'],
  solitary: ['孤獨地牢'],
  battlePass: ['戰令'],
  adventure: ['冒險'],
  campaign: ['戰役'],
  auction: ['拍賣行'],
  teamArena: ['組隊競技場'],
  worldBoss: ['世界領主'],
  community: ['社區'],
});

/**
 * The second entry names what is ranked: tower counts 層數 (floors), while guild ranks by 等級
 * (level).
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['戰役', '關卡'],
  combatPower: ['戰力', '戰力'],
  arena: ['競技場', '積分'],
  guild: ['公會', '等級'],
  tower: ['遺忘之塔', '層數'],
  heroCodex: ['英雄圖鑑', '啟用數'],
  achievement: ['成就', '數量'],
  treasure: ['寶藏', '積分'],
  solitary: ['孤獨地牢', '層數'],
  teamArena: ['組隊競技場', '積分'],
  travel: ['旅行', '步數'],
});

/**
 * dawnBoxExt uses the item name 黎明寶盒, also written out in ui/adventure.ts, so a rename has to
 * touch both.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: '英雄背包額外數量上限',
  arenaFreeTimes: '競技場每日額外免費次數',
  fastLootTimes: '快速獎勵免費次數',
  bountyQuestExt: '懸賞任務數量上限',
  buyGoldBonus: '購買金幣額外獎勵',
  buyHeroExpBonus: '購買英雄經驗額外獎勵',
  idleDurationExt: '離線收益時長',
  idleGoldBonus: '離線金幣額外獎勵',
  idleExpBonus: '離線經驗額外獎勵',
  idleHeroExpBonus: '離線英雄經驗額外獎勵',
  trialBuyTimes: '試煉購買',
  dawnBoxExt: '黎明寶盒記錄數',
  gearBagExt: '額外裝備背包格數',
  travelRestoreExt: '旅行每日額外恢復次數',
});

export const difficulty = enumTexts(Difficulty, {
  easy: '簡單',
  normal: '普通',
  hard: '困難',
  crazy: '瘋狂',
  nightmare: '噩夢',
  despair: '絕望',
  death: '死亡',
  hell: '地獄',
});

/**
 * common means permanent here (常駐), unlike quality.common, which is 普通.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: '常駐',
  timed: '限時',
  beginner: '新手',
});

/**
 * acceptable means a quest can be taken (可接取), not that it is good enough; claimable turns into
 * claimed once the reward is collected.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: '可接取',
  active: '進行中',
  claimable: '可領取',
  failed: '失敗',
  claimed: '已領取',
});

/**
 * travel is the action 前往 (go there), whereas featureType.travel names a feature, 旅行.
 */
export const menuType = enumTexts(MenuType, {
  attack: '攻擊',
  buy: '購買',
  interact: '交互',
  pick: '拾取',
  quest: '任務',
  talk: '交談',
  travel: '前往',
});
