import { expect, it, vi } from 'vitest';
import { waitCardsShown } from './cards-shown';

it('gives cards up in time, also on a phone that is too busy to look every frame', async () => {
  vi.useFakeTimers();
  const looks = vi.fn(() => {
    vi.advanceTimersByTime(1000);
    return true;
  });
  const waiting = waitCardsShown([{}], 8000, looks);
  await vi.runAllTimersAsync();
  expect([await waiting, looks.mock.calls.length]).toEqual([false, 8]);
  vi.useRealTimers();
});
