import { FeatureType } from '@/proto-enums';

/**
 * The town has two layouts, and each feature has one button in both. In the layout with pictures, the button is a
 * building (`buildings.ts`) or an entry of the floating menu. These are the entries, from top to bottom.
 */
export const HOME_FAB_FEATURES = [
  FeatureType.event,
  FeatureType.dailyQuest,
  FeatureType.battlePass,
  FeatureType.wheel,
  FeatureType.artifact,
  FeatureType.lineup,
  FeatureType.achievement,
  FeatureType.diamondStore,
  FeatureType.community,
  FeatureType.leaderBoard,
];

/** The layout without pictures has a grid of small buttons and, below it, large buttons, the islands. */
export const HOME_GRID_FEATURES = [
  FeatureType.event,
  FeatureType.dailyQuest,
  FeatureType.battlePass,
  FeatureType.community,
  FeatureType.wheel,
  FeatureType.artifact,
  FeatureType.lineup,
  FeatureType.leaderBoard,
  FeatureType.achievement,
  FeatureType.diamondStore,
  FeatureType.store,
  FeatureType.auction,
];

export const HOME_ISLAND_FEATURES = [
  FeatureType.summonHero,
  FeatureType.guild,
  FeatureType.adventure,
  FeatureType.expedition,
  FeatureType.arena,
  FeatureType.tower,
  FeatureType.solitary,
  FeatureType.bounty,
  FeatureType.treasure,
  FeatureType.worldBoss,
  FeatureType.trial,
  FeatureType.travel,
];
