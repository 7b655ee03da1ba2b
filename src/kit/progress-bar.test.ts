import { expect, it } from 'vitest';
import { filledFraction } from './progress-bar';

it.each([
  ['bar', 1.7, undefined, 1],
  ['bar', -0.2, undefined, 0],
  ['default', 50, undefined, 0.5],
  ['compact', 12, 10, 1],
  ['compact', 3, 10, 0.3],
  ['compact', 0, 0, 0],
] as const)('a "%s" bar with the value %s of %s fills the fraction %s', (variant, value, max, fraction) => {
  expect(filledFraction(variant, value, max)).toBe(fraction);
});
