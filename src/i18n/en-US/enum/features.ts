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
  arena: ['Arena'],
  artifact: ['Artifact'],
  dailyQuest: ['Daily Quest'],
  event: ['Event'],
  expedition: ['Expedition'],
  treasure: ['Treasure Hunt'],
  guild: ['Guild'],
  heroManagement: ['Hero Management'],
  leaderBoard: ['Leaderboard'],
  lineup: ['Lineup'],
  achievement: ['Achievement'],
  diamondStore: ['Diamond Store', 'Purchase Diamonds'],
  store: ['Store'],
  summonHero: ['Summon Hero'],
  bounty: ['Bounty'],
  tower: ['Forgotten Tower'],
  trial: ['Trial'],
  travel: ['Travel'],
  wheel: ['Lucky Wheel'],
  solitary: ['Solitary Dungeon'],
  battlePass: ['Battle Pass'],
  adventure: ['Adventure'],
  campaign: ['Campaign'],
  auction: ['Auction House'],
  teamArena: ['Team Arena'],
  worldBoss: ['World Boss'],
  community: ['Community'],
});

export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campaign', 'Stage'],
  combatPower: ['Combat Power', 'CP'],
  arena: ['Arena', 'Score'],
  guild: ['Guild', 'Level'],
  tower: ['Forgotten Tower', 'Floor'],
  heroCodex: ['Hero Codex', 'Activated'],
  achievement: ['Achievement', 'Count'],
  treasure: ['Treasure', 'Score'],
  solitary: ['Solitary Dungeon', 'Floor'],
  teamArena: ['Team Arena', 'Score'],
  travel: ['Travel', 'Steps'],
});

export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Hero Bag Capacity',
  arenaFreeTimes: 'Arena Daily Free Attempts',
  fastLootTimes: 'Free Fast Reward Attempts',
  bountyQuestExt: 'Bounty Quest Capacity',
  buyGoldBonus: 'Gold Purchase Bonus',
  buyHeroExpBonus: 'Hero EXP Purchase Bonus',
  idleDurationExt: 'Offline Duration',
  idleGoldBonus: 'Offline Gold Bonus',
  idleExpBonus: 'Offline EXP Bonus',
  idleHeroExpBonus: 'Offline Hero EXP Bonus',
  trialBuyTimes: 'Trial Purchases',
  dawnBoxExt: 'Dawn Box Record Count',
  gearBagExt: 'Extra Gear Bag Slots',
  travelRestoreExt: 'Extra Daily Travel Restores',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'Easy',
  normal: 'Normal',
  hard: 'Hard',
  crazy: 'Crazy',
  nightmare: 'Nightmare',
  despair: 'Despair',
  death: 'Death',
  hell: 'Hell',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'Ongoing',
  timed: 'Limited Time',
  beginner: 'Beginner',
});

export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Available',
  active: 'In Progress',
  claimable: 'Claimable',
  failed: 'Failed',
  claimed: 'Claimed',
});

export const menuType = enumTexts(MenuType, {
  attack: 'Attack',
  buy: 'Buy',
  interact: 'Interact',
  pick: 'Pick Up',
  quest: 'Quest',
  talk: 'Talk',
  travel: 'Travel',
});
