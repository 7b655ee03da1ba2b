/*
 * Pins generated mob groups to fixed results: the heroes of sample groups, a checksum over the
 * heroes of all keys, and the level, stars and size of chosen groups. A change to a formula, a
 * hero pool or the random draw can therefore fail here.
 */
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { hash32 } from '@/core/seeded-random';
import { MobGroupConfig } from './mob-groups';

const groups = resolve(MobGroupConfig);
const heroIds = (id: number) => groups.cfg(id).cfgs.map(({ heroId }) => heroId);

it('generates the same enemies as the server', () => {
  expect(groups.keys).toHaveLength(4842);
  expect(groups.cfg(10_001).cfgs).toEqual([
    { id: 1_000_101, heroId: 250_101, level: 1, star: 1, pos: 0, attrs: [] },
  ]);
  expect(heroIds(20_001)).toEqual([440_101, 110_101, 110_101, 440_101, 440_101, 110_101]);
  expect(heroIds(20_005)).toEqual(Array(6).fill(110_101));
  expect(heroIds(30_001)).toEqual([140_204, 220_204, 210_104]);
  expect(heroIds(40_001)).toEqual([320_101]);
});

it('has the same enemies as in earlier releases', () => {
  // Each hash feeds the next one, so the order of groups and enemies counts as well as their hero
  // ids.
  const checksum = groups.keys.flatMap(heroIds).reduce((sum, heroId) => hash32(sum + heroId), 0);
  const hint =
    'Existing enemies have changed. Add new heroes to ADDED_HEROES in src/hero/tables/hero-base.ts';
  expect(checksum, hint).toBe(220_683_411);
});

// Group 10_300 is stage 300: level 1 + floor(60 + 40) = 101. Group 10_000 isn't a key but still
// generates, with ceil(0 / 5) = 0 enemies.
it.each([
  [10_300, 101, 9, 6],
  [20_004, 2, 1, 6],
  [30_200, 220, 23, 3],
  [10_000, 1, 1, 0],
])('in group %i, all enemies have level %i and star %i, and there are %i', (id, level, star, count) => {
  const { cfgs } = groups.cfg(id);
  expect(cfgs).toHaveLength(count);
  for (const cfg of cfgs) expect(cfg).toMatchObject({ level, star });
});

// 9999 lies below the first mode, 60_000 just past the last one, and 50_003 is in the world boss
// range but has no hero.
it.each([9999, 60_000, 50_003])('throws for the unknown group %i', (id) =>
  expect(() => groups.cfg(id)).toThrow('Unknown'),
);
