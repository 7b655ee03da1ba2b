/*
 * Runs the countdown on fake timers and calibrates the shared `ServerClock` to check how server
 * timestamps become device time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ServerClock } from './server-clock';
import { startSecondsCountdown } from './start-seconds-countdown';
import { MINUTE_MS } from './time-units';

const NOW = 1_700_000_000_800;
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => {
  // The calibration would otherwise carry over to later tests.
  ServerClock.dispose();
  vi.useRealTimers();
});

// `NOW` ends in 800 ms, so an end 3400 ms later is 200 ms past a full second: the first tick comes
// after 200 ms, with 3.2 seconds left, and reports 3 again.
test.each([
  ['counts from 3 to 0 if the end is in 3.4 seconds', 3400, [3, 3, 2, 1, 0]],
  ['reports 0 if the end was 50 ms ago', -50, [0, 0]],
  ['reports nothing if the end was 200 ms ago', -200, []],
])('%s', (_, ahead, expected) => {
  const seen: number[] = [];
  startSecondsCountdown(NOW + ahead, (seconds) => seen.push(seconds));
  vi.advanceTimersByTime(10_000);
  expect(seen).toEqual(expected);
});

test.each([
  ['corrects for a device clock that is behind', -10 * MINUTE_MS, 0],
  ['corrects for a device clock that is ahead', 10 * MINUTE_MS, 0],
  ['trusts a device clock that is right, even if the response of the server arrives late', 0, MINUTE_MS],
])('%s', (_, clockAhead, delay) => {
  vi.advanceTimersByTime(delay);
  // In the late case, the measured difference lies between 0 and 1 minute, so `clockError` stays
  // 0.
  ServerClock.calibrate(NOW - clockAhead, NOW);
  const report = vi.fn();
  startSecondsCountdown(Date.now() - clockAhead + 3400, report)();
  expect(report).toHaveBeenCalledWith(3);
});

test('reports nothing after it is cancelled', () => {
  const report = vi.fn();
  startSecondsCountdown(NOW + 3400, report)();
  vi.advanceTimersByTime(10_000);
  expect(report).toHaveBeenCalledOnce();
});
