/*
 * Checks how far the progress bar fills between evenly spaced steps.
 */
import { expect, test } from 'vitest';
import { trackFraction } from './step-track';

const steps = [20, 40, 60, 80, 100, 120].map((value) => ({ value }));

// 50 is halfway from the second step to the third, hence 2.5 of 6 parts.
test.each([
  [steps, 50, 2.5 / 6],
  [steps, 10, 0.5 / 6],
  [steps, 40, 2 / 6],
  [steps, 0, 0],
  [steps, 120, 1],
  [steps, 500, 1],
  [[], 10, 0],
])('a progress bar with the steps %o and the value %d is filled to the fraction %d', (track, value, filled) =>
  expect(trackFraction(track, value)).toBeCloseTo(filled),
);
