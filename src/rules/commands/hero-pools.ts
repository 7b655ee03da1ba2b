/** Rewards with random heroes or hero shards. */

import type { ClassType, FactionType } from '@/proto-enums';
import { type ChanceEntry, cmdChanceGroup, cmdRandom } from './chances';
import { cmdAddHero, cmdAddItem } from './collectibles';
import { type SummonCandidate, summonWeight } from './summon-weight';

export interface HeroCategoryEntry extends SummonCandidate {
  /** The hero's base id followed by two digits for its stars. Also the id of the item for the hero's shards. */
  id: number;
  classType: ClassType;
  star: number;
  version: number;
}

export const heroStarId = (baseId: number, star: number) => baseId * 100 + star;
/** The first digit of the id is the faction plus 1. */
export const heroStarFaction = (id: number): FactionType => Math.floor(id / 100_000) - 1;

export const heroCategoryEntry = (
  { id, classType, faction, version, worth }: Omit<HeroCategoryEntry, 'star'>,
  star: number,
): HeroCategoryEntry => ({ id: heroStarId(id, star), classType, faction, star, version, worth });

const SUMMON_COUNT_BY_STAR: readonly number[] = [5, 10, 20, 30, 50];
export const SummonCounts = {
  /** Returns how many shards a hero with this number of stars costs. */
  getSummonCount: (star: number) => SUMMON_COUNT_BY_STAR[star - 1],
};

export const cmdRandomHero = (entries: readonly HeroCategoryEntry[]) =>
  cmdRandom(...entries.map(({ id }) => cmdAddHero(id)));

const byChance = (a: ChanceEntry, b: ChanceEntry) => b.chance - a.chance;

/** Adds a random hero. Valuable heroes are rarer. */
export const cmdWeightedHero = (entries: readonly HeroCategoryEntry[], factor?: number) =>
  cmdChanceGroup(
    ...entries
      .map((entry) => ({
        chance: summonWeight(entries.length, entry, factor),
        cmds: [cmdAddHero(entry.id)],
      }))
      .sort(byChance),
  );

/** Each outcome gives enough shards for one hero. */
export const heroShardChances = (entries: readonly HeroCategoryEntry[]): ChanceEntry[] =>
  entries
    .map((entry) => ({
      chance: summonWeight(entries.length, entry),
      cmds: [cmdAddItem(entry.id, SummonCounts.getSummonCount(entry.star))],
    }))
    .sort(byChance);
