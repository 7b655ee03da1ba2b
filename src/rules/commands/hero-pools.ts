/** Draws of heroes. A pool lists each hero at one star. */

import type { ClassType, FactionType } from '@/proto-enums';
import { type ChanceEntry, cmdChanceGroup, cmdRandom } from './chances';
import { cmdAddHero, cmdAddItem } from './collectibles';
import { type SummonWeighed, summonWeight } from './summon-weight';

export interface HeroCategoryEntry extends SummonWeighed {
  /** Base id and star; also the id of the hero's shard item. */
  id: number;
  classType: ClassType;
  star: number;
  version: number;
}

export const heroStarId = (baseId: number, star: number) => baseId * 100 + star;
/** The first digit of the id tells it. */
export const heroStarFaction = (id: number): FactionType => Math.floor(id / 100_000) - 1;

export const heroCategoryEntry = (
  { id, classType, faction, version, worth }: Omit<HeroCategoryEntry, 'star'>,
  star: number,
): HeroCategoryEntry => ({ id: heroStarId(id, star), classType, faction, star, version, worth });

/** Shards that make one hero, from one star on. */
const SUMMON_COUNT_BY_STAR: readonly number[] = [5, 10, 20, 30, 50];
export const SummonCounts = {
  getSummonCount: (star: number) => SUMMON_COUNT_BY_STAR[star - 1],
};

export const cmdRandomHero = (entries: readonly HeroCategoryEntry[]) =>
  cmdRandom(...entries.map(({ id }) => cmdAddHero(id)));

const byChance = (a: ChanceEntry, b: ChanceEntry) => b.chance - a.chance;

/** The more a hero is worth, the rarer it is. */
export const cmdWeightedHero = (entries: readonly HeroCategoryEntry[], factor?: number) =>
  cmdChanceGroup(
    ...entries
      .map((entry) => ({
        chance: summonWeight(entries.length, entry, factor),
        cmds: [cmdAddHero(entry.id)],
      }))
      .sort(byChance),
  );

/** As many shards as make one hero. */
export const heroShardChances = (entries: readonly HeroCategoryEntry[]): ChanceEntry[] =>
  entries
    .map((entry) => ({
      chance: summonWeight(entries.length, entry),
      cmds: [cmdAddItem(entry.id, SummonCounts.getSummonCount(entry.star))],
    }))
    .sort(byChance);
