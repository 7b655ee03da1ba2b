import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type Cmd, cmdAddHero, cmdAddItem, cmdDiamond, cmdGold, heroStarId } from '@/rules/commands';
import { HeroBaseRules } from './hero-base';
import { HeroConfigService } from './hero-config';

const SOUL_SHARD = 10_002;

type Puppets = readonly (readonly [star: number, count: number])[];
/**
 * Reverting replaces a hero with new heroes at level 1. For a 6-star hero (sixth row), the player pays 50 diamonds and
 * gets 2 copies of the hero and 6 puppets (training dummies), all with 5 stars.
 */
const REVERT_BY_STAR: readonly (readonly [diamonds: number, copies: number, ...Puppets])[] = [
  [10, 1],
  [10, 1],
  [10, 1],
  [10, 1],
  [20, 1],
  [50, 2, [5, 6]],
  [100, 2, [5, 12]],
  [200, 2, [5, 18], [6, 1]],
  [500, 4, [5, 20], [6, 3]],
  [1000, 7, [5, 20], [6, 4], [9, 1]],
  [1500, 9, [5, 20], [6, 5], [9, 2]],
  [2000, 11, [5, 20], [6, 6], [9, 3]],
  [2500, 14, [10, 1], [5, 20], [6, 8], [9, 3]],
  [3000, 17, [10, 2], [5, 20], [6, 8], [9, 4]],
  [4000, 20, [10, 3], [5, 20], [6, 8], [9, 5]],
];

export interface HeroRevertRow {
  id: number;
  cost: readonly Cmd[];
  /** Only heroes. `heroRefund` returns the other assets. */
  gain: readonly Cmd[];
  heroCount: number;
}

export class HeroRevertConfig extends ConfigTable<number, HeroRevertRow> {
  protected createKeys() {
    return [...resolve(HeroConfigService).keys];
  }

  protected createConfig(id: number): HeroRevertRow {
    const star = id % 100;
    const [diamonds, copies, ...puppets] = REVERT_BY_STAR[star - 1]!;
    // The base ids of the puppets are 1100, 2100 and so on, by faction.
    const puppet = Math.floor(id / 100_000) * 1000 + 100;
    const gain = [
      cmdAddHero(heroStarId(HeroBaseRules.toBaseId(id), Math.min(star, 5)), copies),
      ...puppets.map(([puppetStar, count]) => cmdAddHero(heroStarId(puppet, puppetStar), count)),
    ];
    const heroCount = gain.reduce((sum, { count }) => sum + count!, 0);
    return { id, cost: [cmdDiamond(-diamonds)], gain, heroCount };
  }
}

const SHARDS_BY_STAR: readonly number[] = [0, 2, 6, 15, 137];
const SHARDS_ABOVE = 675;

/** What the player gets for a disassembled hero, or instead of a hero that exceeds the capacity. */
export const heroCompensation = (star: number): Cmd =>
  star === 1 ? cmdGold(150) : cmdAddItem(SOUL_SHARD, SHARDS_BY_STAR[star - 1] ?? SHARDS_ABOVE);
