/*
 * Pins computed values of `GemConfig`: the attributes per level and option, the stars and the
 * refund.
 */
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { Quality } from '@/proto-enums';
import { GemConfig } from './gem-table';

const values = (level: number, option: number) =>
  resolve(GemConfig)
    .cfg(level)
    .attrs.get(option)
    ?.map(({ type, value }) => [type, value]);

// Option 9 has no values at level 2 and starts at level 3, because a table shorter than `GEM_ROWS`
// is aligned with the highest levels.
it.each([
  [2, 9, undefined],
  [
    3,
    9,
    [
      [2, 0.024],
      [0, 477],
    ],
  ],
  [
    14,
    9,
    [
      [2, 0.165],
      [0, 4577],
    ],
  ],
  [
    15,
    9,
    [
      [2, 0.181],
      [2, 0.109],
    ],
  ],
  [4, 1, [[0, 159]]],
  [
    20,
    4,
    [
      [2, 0.532],
      [2, 0.202],
      [2, 0.04],
    ],
  ],
  [
    11,
    10,
    [
      [0, 11],
      [2, 0.082],
    ],
  ],
])('a gem of level %d with option %d has the attribute values %j', (level, option, expected) =>
  expect(values(level, option)).toEqual(expected),
);

it('the lowest gem level of each quality has one star, and upgrades can be refunded', () => {
  const gems = resolve(GemConfig).cfgs;
  // `cfgs` is indexed from 0, so `gems[19]` is level 20. Its 6 stars mean that its quality begins
  // at level 15.
  expect([gems[19]!.star, gems[10]!.star, gems[10]!.quality]).toEqual([6, 1, Quality.legendary]);
  expect(gems[0]!.revert).toMatchObject([{ gold: 9500 }, { cfgId: 10_006, count: 35 }]);
});
