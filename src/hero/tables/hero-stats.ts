import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { SeededRandom } from '@/core/seeded-random';
import { AttrSource } from '@/proto-enums';
import { heroStarId } from '@/rules/commands';
import {
  type AttrDelta,
  attackFlat,
  defenseFlat,
  healthFlat,
  speedFlat,
  withSource,
} from '../attributes/attr-delta';
import { HeroBaseRules, HeroBaseTable } from './hero-base';
import { HeroConfigService } from './hero-config';

type Stats = readonly [health: number, attack: number, defense: number, speed: number];

/** `referenceStats` returns the stats of these heroes. `baseStatsByWorth` interpolates between them. */
const REFERENCE_HEROES: readonly (readonly [star: number, worth: number])[] = [
  [1, 25],
  [2, 50],
  [3, 120],
  ...[2000, 4000].map((worth) => [4, worth] as const),
  ...[2000, 4000, 6000, 8000, 10_000, 12_000].map((worth) => [5, worth] as const),
  ...[4000, 6000, 8000, 10_000, 12_000].map((worth) => [6, worth] as const),
];

const referenceStats = (index: number): Stats => [
  100 + 200 * index + 200 * Math.max(0, index - 11),
  40 + 2 * index,
  52 + index,
  126 + 2 * index,
];

/** Interpolates between two points, with x on a logarithmic scale. */
const interpolate = (x: number, x0: number, y0: number, x1: number, y1: number) =>
  y0 + ((y1 - y0) * (Math.log(x) - Math.log(x0))) / (Math.log(x1) - Math.log(x0));

/** Returns the average stats of all heroes with this many stars (1 to 6) and this worth. */
export function baseStatsByWorth(star: number, worth: number): Stats {
  const indexAbove = REFERENCE_HEROES.findIndex((hero) => hero[0] === star && hero[1] >= worth);
  const indexBelow = REFERENCE_HEROES.findLastIndex((hero) => hero[0] === star && hero[1] <= worth);
  if (indexAbove < 0 || indexBelow < 0 || indexAbove === indexBelow)
    return referenceStats(indexAbove < 0 ? indexBelow : indexAbove);
  const worthAbove = REFERENCE_HEROES[indexAbove]![1];
  const worthBelow = REFERENCE_HEROES[indexBelow]![1];
  const above = referenceStats(indexAbove);
  return referenceStats(indexBelow).map((low, stat) =>
    Math.round(interpolate(worth, worthBelow, low, worthAbove, above[stat]!)),
  ) as unknown as Stats;
}

const toDeltas = (source: AttrSource, [health, attack, defense, speed]: Stats) =>
  withSource(source, [healthFlat(health), attackFlat(attack), defenseFlat(defense), speedFlat(speed)]);

/** The last star that improves the base stats. */
const TOP_STATS_STAR = 6;

interface HeroStarAttrs {
  baseAttrs: readonly AttrDelta[];
  /** Added for each level. */
  levelAttrs: readonly AttrDelta[];
}

export class HeroStarAttrConfig extends ConfigTable<number, HeroStarAttrs> {
  protected createKeys() {
    return [...resolve(HeroConfigService).keys];
  }

  protected createConfig(id: number): HeroStarAttrs {
    const baseId = HeroBaseRules.toBaseId(id);
    const star = id % 100;
    if (star > TOP_STATS_STAR) return this.cfg(heroStarId(baseId, TOP_STATS_STAR));
    const { worth } = resolve(HeroBaseTable).cfg(baseId);
    let base: Stats = [1, 1, 1, 1];
    let level = base;
    if (worth >= 0) {
      // Vary the stats by up to 5%. The seed depends only on `id`, so a hero always has the same stats.
      const [health, attack, defense, speed] = baseStatsByWorth(star, worth).map((value, index) =>
        Math.round(value * (SeededRandom.nextIntInRange(id + index + 1, 95, 106) / 100)),
      ) as [number, number, number, number];
      base = [health, attack, defense, speed];
      level = [health / 10, attack / 10, defense / 10, 2];
    }
    return { baseAttrs: toDeltas(AttrSource.base, base), levelAttrs: toDeltas(AttrSource.level, level) };
  }
}
