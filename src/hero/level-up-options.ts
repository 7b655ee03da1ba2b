import { resolve } from '@/core/container';
import { AssetList } from '@/rules/assets/asset-list';
import type { Hero } from './hero';
import { HeroLevelCostConfig } from './tables/hero-level-cost';
import { HeroStarConfig } from './tables/hero-star';

interface LevelUpOption {
  /** How many levels it buys. */
  level: number;
  /** What they cost together. */
  assets: AssetList;
}

/** As many levels as can be paid, of at most `count`. The next one is shown even when it can't. */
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

/** One level, ten, and all that the player can pay, as far as they differ. */
export function calcHeroLevelUpOptions({ cfg, level }: Pick<Hero, 'cfg' | 'level'>): LevelUpOption[] {
  const left = resolve(HeroStarConfig).cfg(cfg.star).maxLevel - level;
  if (left <= 0) return [];
  return [1, 10, left]
    .map((count) => planLevels(level, Math.min(count, left)))
    .filter((option, index, options) => !index || option.level > options[index - 1]!.level);
}
