/*
 * Pins the formulas for speed, quality and price at the first and last mount, on both sides of two
 * quality limits (275 and 290, 425 and 440) and at the speed cap, which 10029 reaches exactly.
 */
import { expect, test } from 'vitest';
import { resolve } from '@/core/container';
import { Quality } from '@/proto-enums';
import { MountConfig } from './mount-config';

const { common, rare, epic, legendary, artifact } = Quality;

test.each([
  [10_001, 80, common, 14_142],
  [10_014, 275, Quality.uncommon, 1_280_000],
  [10_015, 290, rare, 1_810_193],
  [10_024, 425, epic, 40_960_000],
  [10_025, 440, legendary, 57_926_188],
  [10_029, 500, artifact, 231_704_750],
  [10_030, 500, artifact, 327_680_000],
])('mount %i has the speed %i, the quality %i and the price %i', (id, speed, quality, price) =>
  expect(resolve(MountConfig).tryCfg(id)).toMatchObject({ speed, quality, price }),
);
// These are the direct neighbours of the valid range 10001 to 10030.
test('returns null for unknown ids', () =>
  expect([10_031, 10_000].map((id) => resolve(MountConfig).tryCfg(id))).toEqual([null, null]));
