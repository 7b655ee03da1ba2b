import { expect, it, vi } from 'vitest';
import { waitCardsShown } from './cards-shown';

it('stops waiting in time, even if the phone is too busy to check every frame', async () => {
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
