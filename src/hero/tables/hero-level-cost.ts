import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdGold, cmdHeroExp, revertCmds } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

type LinearPrice = readonly [start: number, step: number];
/** From level `from` on, a price is `start + step * (level - origin)`. */
const LEVEL_PRICES: readonly (readonly [
  from: number,
  origin: number,
  heroExp: LinearPrice,
  gold: LinearPrice,
])[] = [
  [1, 1, [17, 16], [72, 70]],
  [21, 20, [321, 232], [1402, 420]],
  [51, 50, [7281, 2584], [14_002, 3590]],
  [101, 100, [136_481, 5453], [193_502, 4374]],
  [201, 200, [681_781, 6301], [630_902, 3768]],
  [256, 256, [1_050_000, 0], [850_000, 0]],
  [257, 257, [1_100_000, 100_000], [900_000, 100_000]],
  [271, 272, [2_650_000, 150_000], [2_450_000, 150_000]],
  [286, 286, [4_800_000, 200_000], [4_600_000, 200_000]],
];

interface HeroLevelCost {
  level: number;
  /** Cost of the next level. */
  cost: readonly Cmd[];
  revert: readonly Cmd[];
}

export class HeroLevelCostConfig extends ConfigTable<number, HeroLevelCost> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.hero.maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(level: number): HeroLevelCost {
    if (level >= GAME_LIMITS.hero.maxLevel) return { level, cost: [], revert: [] };
    const [, origin, heroExp, gold] = LEVEL_PRICES.findLast(([from]) => from <= level)!;
    const at = ([start, step]: LinearPrice) => start + step * (level - origin);
    const cost = [cmdHeroExp(-at(heroExp)), cmdGold(-at(gold))];
    return { level, cost, revert: revertCmds(cost) };
  }
}
