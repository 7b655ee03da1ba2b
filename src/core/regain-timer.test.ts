/*
 * Runs the timer on a fake clock and lets the callback restart it, as long as a simulated server
 * says that the wait isn't over.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { RegainTimer } from './regain-timer';

const BEGUN = 1_700_000_000_000;
const WAIT = 60_000;
beforeEach(() => void vi.useFakeTimers({ now: BEGUN }));
afterEach(() => void vi.useRealTimers());

// With a clock 5 seconds ahead, the server's wait ends at 65 on the device. The retries follow
// after 2, 2 and 4 seconds, and the one at 68 succeeds.
it.each([
  ['correct', 0, [60]],
  ['five seconds ahead', 5, [60, 62, 64, 68]],
])('retries until the wait is over on the server if the device clock is %s', (_, early, expected) => {
  const calls: number[] = [];
  const timer = new RegainTimer(() => {
    const passed = Date.now() - BEGUN;
    calls.push(passed / 1000);
    // Passing the same start again marks a retry; null ends the chain.
    timer.start(passed - early * 1000 < WAIT ? BEGUN : null, WAIT);
  });
  timer.start(BEGUN, WAIT);
  vi.advanceTimersByTime(10 * WAIT);
  expect(calls).toEqual(expected);
});

it('does not run the callback if the wait is already over', () => {
  const regained = vi.fn();
  new RegainTimer(regained).start(BEGUN - WAIT - 1, WAIT);
  vi.advanceTimersByTime(10 * WAIT);
  expect(regained).not.toHaveBeenCalled();
});
