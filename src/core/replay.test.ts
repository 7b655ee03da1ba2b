/*
 * Checks who shares a load, how long its value is kept, and what a reset, another key or a failure
 * does to it. Deferred promises hold loads open so that calls can overlap, and a fake clock
 * controls the expiry.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { deferred } from './deferred';
import { Replay } from './replay';

beforeEach(() => vi.useFakeTimers({ now: 1_000_000 }));
afterEach(() => vi.useRealTimers());

describe('Replay', () => {
  it('shares one load, caches the value until it expires, then loads again', async () => {
    const load = vi.fn(async () => 7);
    const replay = new Replay<number>().setDuration(2000);
    expect(await Promise.all([replay.resolve(load), replay.resolve(load)])).toEqual([7, 7]);
    // Expiry needs more than the duration: at exactly 2000 ms the value is still cached, one
    // millisecond later it isn't.
    vi.advanceTimersByTime(2000);
    await replay.resolve(load);
    expect(load).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(1);
    await replay.resolve(load);
    expect(load).toHaveBeenCalledTimes(2);
  });

  it('if `reset` is called during a load, only the caller that started the load gets the result', async () => {
    const replay = new Replay<number>();
    const run = deferred<number>();
    const starter = replay.resolve(() => run.promise);
    // Has the same default key, so it joins the running load and its own function isn't called.
    const joiner = replay.resolve(() => 0);
    replay.reset();
    run.resolve(5);
    await expect(joiner).rejects.toThrow('Replay reset');
    expect(await starter).toBe(5);
    expect(replay.state).toBe('idle');
  });

  it('starts a new load for another key and after a failure', async () => {
    const replay = new Replay<string>();
    const slow = deferred<string>();
    const first = replay.resolve(() => slow.promise, 'a');
    const second = replay.resolve(() => 'b', 'b');
    // The load for `a` finishes after `b` has taken its place. Its caller gets the value, but the
    // cache keeps `b`.
    slow.resolve('a');
    expect([await first, await second, await replay.value]).toEqual(['a', 'b', 'b']);

    // Skips the cached `b`. The failure also clears the cache, so the next call with the same key
    // loads again.
    await expect(replay.forceResolve(() => Promise.reject(new Error('no')), 'b')).rejects.toThrow('no');
    expect([replay.state, await replay.value]).toEqual(['rejected', null]);
    expect(await replay.resolve(() => 'again', 'b')).toBe('again');
  });
});
