import { enumByName, enumValues } from './members';

/** Everything that can be a cost or a gain. */
export enum AssetType {
  achievementPoint = 0,
  bountyPoint = 1,
  gold = 2,
  diamond = 3,
  /** Unidentified gear. Only the amount is stored. */
  gear = 4,
  exp = 5,
  expeditionEnergy = 6,
  expeditionHeal = 7,
  expeditionRevive = 8,
  guildExp = 9,
  hero = 10,
  heroExp = 11,
  item = 12,
  summonShard = 13,
  trinket = 14,
  vipExp = 15,
  solitaryCoin = 16,
  solitaryEnergy = 17,
  solitaryHeal = 18,
  solitaryPoison = 19,
  identifiedGear = 20,
  mount = 21,
  crystal = 22,
}
export const ASSET_TYPE_BY_NAME = enumByName(AssetType);

/** Each type of gear has its own slot. */
export enum GearType {
  weapon = 0,
  ring = 1,
  helmet = 2,
  armor = 3,
  belt = 4,
  boots = 5,
  cloak = 6,
  bracers = 7,
  gloves = 8,
  shield = 9,
}
export const GEAR_TYPE_LIST = enumValues(GearType);
export const GEAR_TYPE_BY_NAME = enumByName(GearType);

/** What the player gets when using an item (`UseResultPb`). */
export enum UseResultType {
  basic = 0,
  gain = 1,
  heroShard = 2,
  factionShard = 3,
  select = 4,
  trinketShard = 5,
  quest = 6,
}

export enum ItemUseType {
  none = 0,
  use = 1,
  /** Combines shards into a trinket. */
  assemble = 2,
  /** Combines shards into a hero. */
  summon = 3,
}

export enum ShopType {
  gold = 0,
  general = 1,
  daily = 2,
  arena = 3,
  expedition = 4,
  guild = 5,
  hero = 6,
  wheel = 7,
  summon = 8,
  battlePass = 9,
}
export const SHOP_TYPE_LIST = enumValues(ShopType);

/** Types whose name ends in 10 summon ten heroes at once. */
export enum SummonType {
  basic = 0,
  basic10 = 1,
  premium = 2,
  premium10 = 3,
  /** Paid with summon shards. */
  point = 4,
  seerUndead = 5,
  seerUndead10 = 6,
  seerArcane = 7,
  seerArcane10 = 8,
  seerDemon = 9,
  seerDemon10 = 10,
  seerNature = 11,
  seerNature10 = 12,
  seerLightAndShadow = 13,
  seerLightAndShadow10 = 14,
}

export enum AuctionCurrency {
  gold = 0,
  crystal = 1,
}

export enum AuctionListingStatus {
  active = 0,
  sold = 1,
  cancelled = 2,
  expired = 3,
}

export enum AuctionSort {
  newest = 0,
  priceAsc = 1,
  priceDesc = 2,
}
