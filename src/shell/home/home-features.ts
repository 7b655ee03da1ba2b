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
 * In dark mode and on small screens, the home page shows buttons instead of a picture of the town: small buttons for
 * these features and, below them, wide buttons for `HOME_ISLAND_FEATURES`.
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
