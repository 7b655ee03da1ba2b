import { expect, it, vi } from 'vitest';
import { waitForCards } from './wait-for-cards';

it('stops waiting at the timeout, even if the phone is too busy to check every frame', async () => {
  vi.useFakeTimers();
  const check = vi.fn(() => {
    vi.advanceTimersByTime(1000);
    return true;
  });
  const waiting = waitForCards([{}], 8000, check);
  await vi.runAllTimersAsync();
  expect([await waiting, check.mock.calls.length]).toEqual([false, 8]);
  vi.useRealTimers();
});
