import { resolve } from '@/core/container';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { EventType } from '@/proto-enums';
import { cmdAddItem, cmdDiamond, heroStarId } from '@/rules/commands';
import type { EventFields, Gain } from './event-cfg';

export const CHECK_IN_DAYS = 30;
const MIN_HERO_WORTH = 10_000;
export const SHARD_COUNT = 10;

/** The reward for a day is `GAINS[day % 5]`. The empty entry stands for hero shards. */
const GAINS: readonly Gain[] = [
  [],
  [cmdAddItem(20_003, 30)],
  [cmdDiamond(150)],
  [cmdAddItem(10_011, 1)],
  [cmdDiamond(200)],
];
const LAST_GAIN: Gain = [cmdAddItem(10_012, 1)];

export const checkIn = (): EventFields[EventType.checkIn] => ({
  // Shards have the same id as the hero that they summon: here, a hero with five stars.
  shards: resolve(HeroBaseTable)
    .cfgs.filter(({ worth }) => worth >= MIN_HERO_WORTH)
    .toSorted((a, b) => a.version - b.version || a.id - b.id)
    .map(({ id }) => [cmdAddItem(heroStarId(id, 5), SHARD_COUNT)]),
  gain: Array.from({ length: CHECK_IN_DAYS }, (_, index) =>
    index + 1 === CHECK_IN_DAYS ? LAST_GAIN : GAINS[(index + 1) % 5]!,
  ),
});
