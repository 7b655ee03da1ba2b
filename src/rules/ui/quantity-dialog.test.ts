/*
 * Checks how the purchase limit and the affordable units combine into the largest quantity.
 */
import { expect, test } from 'vitest';
import { clampQuantityLimit } from './quantity-dialog';

// The last row matters: `Math.min(5, NaN)` would be NaN, but the result must be 0.
test.each([
  [10, 3, 3],
  [-1, 3, 3],
  [undefined, 3, 3],
  [2, 3, 2],
  [7, Number.MAX_SAFE_INTEGER, 7],
  [5, Number.NaN, 0],
])('with the limit %s, a player who can afford %d units can buy %d', (limit, affordable, max) =>
  expect(clampQuantityLimit(limit, affordable)).toBe(max),
);
