import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { RegainTimer } from './regain-timer';

const BEGUN = 1_700_000_000_000;
const WAIT = 60_000;
beforeEach(() => void vi.useFakeTimers({ now: BEGUN }));
afterEach(() => void vi.useRealTimers());

it.each([
  ['right', 0, [60]],
  ['five seconds early', 5, [60, 62, 64, 68]],
])('a device whose clock is %s asks the server until the wait is over there', (_, early, expected) => {
  const asked: number[] = [];
  const timer = new RegainTimer(() => {
    const passed = Date.now() - BEGUN;
    asked.push(passed / 1000);
    timer.start(passed - early * 1000 < WAIT ? BEGUN : null, WAIT);
  });
  timer.start(BEGUN, WAIT);
  vi.advanceTimersByTime(10 * WAIT);
  expect(asked).toEqual(expected);
});

it('a wait that was over when the server told of it calls nothing', () => {
  const regained = vi.fn();
  new RegainTimer(regained).start(BEGUN - WAIT - 1, WAIT);
  vi.advanceTimersByTime(10 * WAIT);
  expect(regained).not.toHaveBeenCalled();
});
