import { resolve } from '@/core/container';
import { AssetList } from '@/rules/assets/asset-list';
import type { Hero } from './hero';
import { HeroLevelCostConfig } from './tables/hero-level-cost';
import { HeroStarConfig } from './tables/hero-star';

interface LevelUpOption {
  /** Number of levels that the hero gains. */
  level: number;
  /** Total cost of these levels. */
  assets: AssetList;
}

/**
 * Returns as many levels as the player can pay for, at most `count`. A `count` of 1 returns one level even if it is too
 * expensive.
 */
function planLevels(from: number, count: number): LevelUpOption {
  const costs = resolve(HeroLevelCostConfig);
  const assets = new AssetList([], true);
  for (let level = 0; level < count; level++) {
    const { cost, revert } = costs.cfg(from + level);
    assets.addCmds(cost, true);
    if (count > 1 && !assets.enough) {
      assets.addCmds(revert, true);
      return { level, assets };
    }
  }
  return { level: count, assets };
}

/** Returns up to three options: one level, up to ten, and as many as the player can pay for. */
export function calcHeroLevelUpOptions({ cfg, level }: Pick<Hero, 'cfg' | 'level'>): LevelUpOption[] {
  const left = resolve(HeroStarConfig).cfg(cfg.star).maxLevel - level;
  if (left <= 0) return [];
  return [1, 10, left]
    .map((count) => planLevels(level, Math.min(count, left)))
    .filter((option, index, options) => !index || option.level > options[index - 1]!.level);
}
