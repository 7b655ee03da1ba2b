/*
 * Checks the values that `stagedValue` calculates from a base and its growth stages, and the error
 * message for each kind of invalid stage list.
 */
import { expect, test } from 'vitest';
import { type GrowthStage, stagedValue } from './growth-stages';

// In the third case, index 1 adds 20, index 2 adds 30, indexes 3 to 5 add 40 each and indexes 6 to
// 17 add 50 each: 30 + 20 + 30 + 120 + 600 = 800. In the last case, the function replaces the
// value: 3 * 100 + (3 - 2) = 301.
test.each<[number, GrowthStage[], number, number]>([
  [7, [[0, 3]], 0, 7],
  [50, [[0, 5]], 32, 210],
  [
    30,
    [
      [0, 20],
      [2, 30],
      [3, 40],
      [6, 50],
    ],
    17,
    800,
  ],
  [
    1,
    [
      [0, 1],
      [2, (index, since) => index * 100 + since],
    ],
    3,
    301,
  ],
])('with the base %d and the stages %j, the value at index %d is %d', (base, stages, n, expected) =>
  expect(stagedValue(base, stages, n)).toBe(expected),
);

// At index 0 the loop doesn't run, so these errors must come from the check before it.
test.each<[GrowthStage[], string]>([
  [[], 'stages must not be empty'],
  [[[1, 5]], 'first stage must start at index 0'],
  [[[0, 1.5]], 'step must be a positive integer, got 1.5'],
  [
    [
      [0, 5],
      [-1, 2],
    ],
    'stage index must be a non-negative integer, got -1',
  ],
  [
    [
      [0, 5],
      [1.5, 0],
    ],
    'stage index must be a non-negative integer, got 1.5',
  ],
  [
    [
      [0, 5],
      [3, 2],
      [2, 1],
    ],
    'stage index must be strictly increasing, got 2 after 3',
  ],
])('throws for the invalid stages %j even if no step is calculated', (stages, message) =>
  expect(() => stagedValue(7, stages, 0)).toThrow(message),
);
