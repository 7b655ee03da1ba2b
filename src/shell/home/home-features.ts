import { FeatureType } from '@/proto-enums';

/** The floating menu contains these features, because they have no building in the town (`buildings.ts`). */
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

/**
 * In dark mode, or if the screen is too small for the picture of the town, the home page shows buttons: small ones for
 * these features and, below them, wide ones for `HOME_ISLAND_FEATURES`.
 */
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
