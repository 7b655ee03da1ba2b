/*
 * Checks that combined disposers survive a failure and that the daily reload follows midnight on
 * the server. The reload tests use fake timers: they move the device clock across midnight and
 * count the calls of a mocked `synchronize`.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { logger } from '@/core/logger';
import { ServerClock } from '@/core/server-clock';
import { MINUTE_MS } from '@/core/time-units';
import { scheduleDailySync } from './daily-sync';
import { combineDisposers } from './disposers';

it('runs all disposers even if one of them fails', async () => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const ended: string[] = [];
  // The parts mix functions, promises of functions and `undefined`, because `combineDisposers`
  // awaits each part and drops what isn't a function.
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

describe('the daily reload', () => {
  beforeEach(() => vi.useFakeTimers({ now: Date.UTC(2024, 0, 1, 23, 59, 59) }));
  afterEach(() => vi.useRealTimers());

  it('runs after each midnight UTC until it is stopped, even if the last one failed', async () => {
    vi.spyOn(logger, 'warn').mockImplementation(() => {});
    const synchronize = vi
      .fn<() => Promise<void>>()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue();
    const stop = scheduleDailySync(synchronize);
    await vi.advanceTimersByTimeAsync(10_000);
    // It is 00:00:09 on the device, but can still be 23:59:59 on the server.
    expect(synchronize).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(5000);
    expect(synchronize).toHaveBeenCalledTimes(1);
    // The first call was rejected. A second call one day later proves that the failure didn't end
    // the chain of timers.
    await vi.advanceTimersByTimeAsync(86_400_000);
    expect(synchronize).toHaveBeenCalledTimes(2);
    stop();
    await vi.advanceTimersByTimeAsync(86_400_000);
    expect(synchronize).toHaveBeenCalledTimes(2);
  });

  it('is on time even if the device slept for hours during the day, which stops timers', async () => {
    const synchronize = vi.fn(async () => {});
    vi.setSystemTime(Date.UTC(2024, 0, 1, 12));
    const stop = scheduleDailySync(synchronize);
    vi.setSystemTime(Date.UTC(2024, 0, 1, 23, 59));
    // Setting the system time doesn't fire timers, so the one-minute timer from noon still has 60
    // seconds left and fires when the device shows 00:00:00. The other 15 seconds leave room for a
    // server time that lags behind.
    await vi.advanceTimersByTimeAsync(75_000);
    expect(synchronize).toHaveBeenCalledTimes(1);
    stop();
  });

  it.each([
    ['ahead', 5],
    ['behind', -5],
  ])('runs at midnight on the server if the device clock is minutes %s', async (_, minutes) => {
    vi.setSystemTime(Date.UTC(2024, 0, 1, 23, 50));
    // With 5, the device shows 23:50 and the server 23:45, so midnight is 10 + 5 = 15 minutes
    // away. With -5, the server shows 23:55 and midnight is 5 minutes away.
    ServerClock.calibrate(Date.now() - minutes * MINUTE_MS);
    const synchronize = vi.fn(async () => {});
    const stop = scheduleDailySync(synchronize);
    await vi.advanceTimersByTimeAsync((10 + minutes) * MINUTE_MS);
    expect(synchronize).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(MINUTE_MS);
    expect(synchronize).toHaveBeenCalledTimes(1);
    stop();
    ServerClock.dispose();
  });
});
