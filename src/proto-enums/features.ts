/*
 * Defines the numbers for features, VIP privileges, difficulties, leaderboards, events and teams.
 * The enums are independent of each other, so the same name can have different numbers. Only
 * FeatureType also gets a list and a lookup by name, which the helpers build once from the enum
 * object when the module loads.
 */
import { enumByName, enumValues } from './members';

export enum FeatureType {
  arena = 0,
  artifact = 1,
  dailyQuest = 2,
  event = 3,
  expedition = 4,
  treasure = 5,
  guild = 6,
  heroManagement = 7,
  leaderBoard = 8,
  lineup = 9,
  achievement = 10,
  diamondStore = 11,
  store = 12,
  summonHero = 13,
  bounty = 14,
  tower = 15,
  trial = 16,
  travel = 17,
  wheel = 18,
  solitary = 19,
  battlePass = 20,
  adventure = 21,
  campaign = 22,
  auction = 23,
  teamArena = 24,
  worldBoss = 25,
  community = 26,
}
/**
 * Contains the numbers 0 to 26 without the names that the enum object also holds as values.
 */
export const FEATURE_TYPE_LIST = enumValues(FeatureType);
/**
 * Compare a result with undefined instead of testing its truth: "arena" gives 0, which is falsy,
 * while an unknown name gives undefined.
 */
export const FEATURE_TYPE_BY_NAME = enumByName(FeatureType);

/** Benefits that grow with the VIP level. */
export enum PrivilegeType {
  heroBagExt = 0,
  arenaFreeTimes = 1,
  fastLootTimes = 2,
  bountyQuestExt = 3,
  buyGoldBonus = 4,
  buyHeroExpBonus = 5,
  idleDurationExt = 6,
  idleGoldBonus = 7,
  idleExpBonus = 8,
  idleHeroExpBonus = 9,
  trialBuyTimes = 10,
  dawnBoxExt = 11,
  gearBagExt = 12,
  travelRestoreExt = 13,
}

export enum Difficulty {
  easy = 0,
  normal = 1,
  hard = 2,
  crazy = 3,
  nightmare = 4,
  despair = 5,
  death = 6,
  hell = 7,
}

/**
 * Don't cast between this enum and FeatureType: arena is 2 here but 0 there.
 */
export enum LeaderboardType {
  campaign = 0,
  combatPower = 1,
  arena = 2,
  guild = 3,
  tower = 4,
  heroCodex = 5,
  achievement = 6,
  treasure = 7,
  solitary = 8,
  teamArena = 9,
  travel = 10,
}

export enum EventCategory {
  common = 0,
  timed = 1,
  beginner = 2,
}

/** Types of timed events (`EventDataPb`). */
export enum EventType {
  beginnerSummon = 0,
  checkIn = 1,
  dailyPaySum = 2,
  dailyValuePack = 3,
  levelingFund = 4,
  monthlyPass = 5,
  payDays = 6,
  paySum = 7,
  playTime = 8,
  sevenDayQuest = 9,
  sevenDayValuePack = 10,
  timedExchange = 11,
  timedLeveling = 12,
  timedPaySum = 13,
  valuePack = 14,
  summonScrollRefund = 15,
  referralRewards = 16,
  freeMonthlyPassTrial = 17,
}

export enum TeamState {
  recruiting = 0,
  battleReady = 1,
}

/** Who can join a team. */
export enum Visibility {
  everyone = 0,
  friendsOnly = 1,
  guildOnly = 2,
  friendsOrGuild = 3,
}
