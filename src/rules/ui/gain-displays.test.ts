/*
 * Checks the labels that `rankRange` derives from the first ranks of successive rows.
 */
import { expect, test } from 'vitest';
import { rankRange } from './gain-displays';

test('each range of ranks ends before the next one', () => {
  const cfgs = [1, 2, 3, 4, 11, 21].map((rank) => ({ rank, gain: [] }));
  expect(cfgs.map((_, index) => rankRange(cfgs, index))).toEqual(['1', '2', '3', '4-10', '11-20', '21+']);
});
