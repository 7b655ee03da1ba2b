/*
 * Defines for each feature its page, its icon and the condition that unlocks it. The short rows
 * are expanded into full configurations, where a player level becomes a `condLevel` condition and
 * a missing level becomes `condAlways`. Every feature therefore has a condition, and callers don't
 * need a special case for features without a level. The table can also be searched in reverse,
 * from a page to its feature.
 */
import { ConfigTable } from '@/core/config-table';
import { ROUTES, type RoutePath } from '@/core/routes';
import { FEATURE_TYPE_LIST, FeatureType } from '@/proto-enums';
import type { Cond } from '../conditions/cond';
import { condLevel } from '../conditions/counted';
import { condAlways } from '../conditions/states';

/** The page of each feature, and the player level that unlocks it. Without a level, the feature is always unlocked. */
const ROWS: Record<FeatureType, readonly [route: RoutePath, level?: number]> = {
  [FeatureType.arena]: [ROUTES.TABS_ARENA_HUB, 18],
  [FeatureType.artifact]: [ROUTES.TABS_ARTIFACT],
  [FeatureType.dailyQuest]: [ROUTES.TABS_DAILY_QUEST],
  [FeatureType.event]: [ROUTES.TABS_EVENT],
  [FeatureType.expedition]: [ROUTES.TABS_EXPEDITION, 40],
  [FeatureType.treasure]: [ROUTES.TABS_TREASURE, 22],
  [FeatureType.guild]: [ROUTES.TABS_GUILD, 21],
  [FeatureType.heroManagement]: [ROUTES.TAB_HERO],
  [FeatureType.leaderBoard]: [ROUTES.TABS_LEADERBOARD],
  [FeatureType.lineup]: [ROUTES.TABS_LINEUP],
  [FeatureType.achievement]: [ROUTES.TABS_ACHIEVEMENT],
  [FeatureType.diamondStore]: [ROUTES.TABS_DIAMOND_STORE],
  [FeatureType.store]: [ROUTES.TABS_STORE],
  [FeatureType.summonHero]: [ROUTES.TABS_SUMMON],
  [FeatureType.bounty]: [ROUTES.TABS_BOUNTY, 28],
  [FeatureType.tower]: [ROUTES.TABS_TOWER, 24],
  [FeatureType.trial]: [ROUTES.TABS_TRIAL, 20],
  [FeatureType.travel]: [ROUTES.TABS_TRAVEL],
  [FeatureType.wheel]: [ROUTES.TABS_WHEEL],
  [FeatureType.solitary]: [ROUTES.TABS_SOLITARY, 30],
  [FeatureType.battlePass]: [ROUTES.TABS_BATTLE_PASS],
  [FeatureType.adventure]: [ROUTES.TAB_ADVENTURE, 40],
  [FeatureType.campaign]: [ROUTES.TABS_CAMPAIGN],
  [FeatureType.auction]: [ROUTES.TABS_AUCTION, 20],
  [FeatureType.teamArena]: [ROUTES.TABS_TEAM_ARENA, 18],
  [FeatureType.worldBoss]: [ROUTES.TABS_WORLD_BOSS, 21],
  [FeatureType.community]: [ROUTES.TABS_COMMUNITY],
};

/** `heroManagement` becomes "feature-hero-management". */
export function featureIconName(type: FeatureType) {
  // Uses the reverse mapping of the numeric enum. The type includes undefined because a number
  // that isn't in the enum, for example from other data, has no name.
  const name: string | undefined = FeatureType[type];
  if (!name) throw new Error(`Unknown FeatureType: ${type}`);
  // Each capital letter becomes a hyphen and its lowercase form. Names have to start with a
  // lowercase letter, otherwise there would be two hyphens after "feature". Renaming an enum
  // member also changes the name of its icon.
  return `feature-${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`;
}

/**
 * The expanded form of an entry in `ROWS`.
 */
interface FeatureRow {
  type: FeatureType;
  route: RoutePath;
  cond: Cond;
  icon: string;
}

export class FeatureTable extends ConfigTable<FeatureType, FeatureRow> {
  /**
   * Returns a copy, so that changes to the array can't reach the shared list.
   */
  protected createKeys() {
    return [...FEATURE_TYPE_LIST];
  }

  protected createConfig(type: FeatureType): FeatureRow {
    // The tower's level 24 becomes `condLevel(24)`, while the campaign has no level and gets
    // `condAlways()`. The comparison with undefined means that a level of 0 would still create a
    // level condition.
    const [route, level] = ROWS[type];
    return {
      type,
      route,
      cond: level === undefined ? condAlways() : condLevel(level),
      icon: type === FeatureType.diamondStore ? 'asset-diamond' : featureIconName(type),
    };
  }

  /** Returns the feature that has this page, or null. Ignores a query in the route. */
  findTypeByRoute(route: string): FeatureType | null {
    // "/page?tab=normal" is reduced to "/page". The rest must be equal to the route of a feature,
    // so a page below it isn't found. If two features had the same route, the first one in the
    // table would be returned.
    const [path] = route.split('?');
    return this.cfgs.find((cfg) => cfg.route === path)?.type ?? null;
  }
}
