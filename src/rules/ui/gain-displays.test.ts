import { expect, test } from 'vitest';
import { rankRange } from './gain-displays';

test('each row of ranks ends where the next begins', () => {
  const cfgs = [1, 2, 3, 4, 11, 21].map((rank) => ({ rank, gain: [] }));
  expect(cfgs.map((_, index) => rankRange(cfgs, index))).toEqual(['1', '2', '3', '4-10', '11-20', '21+']);
});
