/*
 * Chinese labels for feature, leaderboard, privilege, difficulty, event, claim and menu enums.
 * Tables built with enumNames hold arrays of a name and an optional second text, while enumTexts
 * tables hold one plain string per member. Keys are the enum's member names, so renaming a member
 * means renaming its key here.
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
 * These names also fill tags such as [feat:campaign] in quest and event texts, so they must read
 * well in the middle of a sentence.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['竞技场'],
  artifact: ['神器'],
  dailyQuest: ['日常任务'],
  event: ['活动'],
  expedition: ['远征'],
  treasure: ['探宝'],
  guild: ['公会'],
  heroManagement: ['英雄管理'],
  leaderBoard: ['排行榜'],
  lineup: ['阵型'],
  achievement: ['成就'],
  diamondStore: ['钻石商店', ''],
  store: ['商店'],
  summonHero: ['召唤英雄'],
  bounty: ['悬赏'],
  tower: ['遗忘之塔'],
  trial: ['试炼'],
  travel: ['旅行'],
  wheel: ['幸运转盘'],
  solitary: ['孤独地牢'],
  battlePass: ['战令'],
  adventure: ['冒险'],
  campaign: ['战役'],
  auction: ['拍卖行'],
  teamArena: ['组队竞技场'],
  worldBoss: ['世界领主'],
  community: ['社区'],
});

/**
 * The second text is the measure being ranked, not a description: arena ranks by 积分 (points) and
 * tower by 层数 (floors).
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['战役', '关卡'],
  combatPower: ['战力', '战力'],
  arena: ['竞技场', '积分'],
  guild: ['公会', '等级'],
  tower: ['遗忘之塔', '层数'],
  heroCodex: ['英雄图鉴', '激活'],
  achievement: ['成就', '成就'],
  treasure: ['探宝', '积分'],
  solitary: ['孤独地牢', '层数'],
  teamArena: ['组队竞技场', '积分'],
  travel: ['旅行', '步数'],
});

/**
 * Labels name the privilege without its amount, so the value has to be shown beside them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: '英雄背包额外数量上限',
  arenaFreeTimes: '竞技场每日额外免费次数',
  fastLootTimes: '快速奖励免费次数',
  bountyQuestExt: '悬赏任务数量上限',
  buyGoldBonus: '购买金币额外奖励',
  buyHeroExpBonus: '购买英雄经验额外奖励',
  idleDurationExt: '离线收益时长',
  idleGoldBonus: '离线金币额外奖励',
  idleExpBonus: '离线经验额外奖励',
  idleHeroExpBonus: '离线英雄经验额外奖励',
  trialBuyTimes: '试炼购买',
  dawnBoxExt: '黎明宝盒记录数',
  gearBagExt: '额外装备背包格数',
  travelRestoreExt: '旅行每日额外恢复次数',
});

export const difficulty = enumTexts(Difficulty, {
  easy: '简单',
  normal: '普通',
  hard: '困难',
  crazy: '疯狂',
  nightmare: '噩梦',
  despair: '绝望',
  death: '死亡',
  hell: '地狱',
});

export const eventCategory = enumTexts(EventCategory, {
  common: '常驻',
  timed: '限时',
  beginner: '新手',
});

/**
 * The texts separate a reward that can be taken (claimable) from one already taken (claimed).
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: '可接取',
  active: '进行中',
  claimable: '可领取',
  failed: '失败',
  claimed: '已领取',
});

/**
 * Here travel is the action 前往 (go to), unlike the feature of the same key, which is named 旅行.
 */
export const menuType = enumTexts(MenuType, {
  attack: '攻击',
  buy: '购买',
  interact: '交互',
  pick: '拾取',
  quest: '任务',
  talk: '交谈',
  travel: '前往',
});
