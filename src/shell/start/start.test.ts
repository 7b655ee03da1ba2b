import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { logger } from '@/core/logger';
import { scheduleDailySync } from './daily-sync';
import { combineDisposers } from './disposers';

it('ends everything, whatever fails to end', async () => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const ended: string[] = [];
  const dispose = await combineDisposers(
    () => ended.push('a'),
    Promise.resolve(() => {
      throw new Error('stuck');
    }),
    undefined,
    Promise.resolve(() => ended.push('b')),
  );
  await dispose();
  expect(ended).toEqual(['a', 'b']);
});

describe('the daily load', () => {
  beforeEach(() => vi.useFakeTimers({ now: Date.UTC(2024, 0, 1, 23, 59, 59) }));
  afterEach(() => vi.useRealTimers());

  it('runs soon after every UTC midnight, also after one that failed, until it is stopped', async () => {
    vi.spyOn(logger, 'warn').mockImplementation(() => {});
    const synchronize = vi
      .fn<() => Promise<void>>()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue();
    const stop = scheduleDailySync(synchronize);
    // On a device whose clock is nine seconds early it is midnight only now.
    await vi.advanceTimersByTimeAsync(10_000);
    expect(synchronize).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(5000);
    expect(synchronize).toHaveBeenCalledTimes(1);
    await vi.advanceTimersByTimeAsync(86_400_000);
    expect(synchronize).toHaveBeenCalledTimes(2);
    stop();
    await vi.advanceTimersByTimeAsync(86_400_000);
    expect(synchronize).toHaveBeenCalledTimes(2);
  });
});
