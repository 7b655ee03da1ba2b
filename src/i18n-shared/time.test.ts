/*
 * Checks calendar bounds, the formatting of durations and past times, and the server clock. All
 * moments are given in UTC, and tests that depend on the time of day replace the clock with fake
 * timers. The real ones return after each test.
 */
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { daysToMs, hoursToMs, secondsToMs } from '@/core/time-units';
import { I18N_EN_US } from '@/i18n/en-US';
import { currentTranslation, setTranslation } from '.';
import { TimeFormat } from './time-format';

beforeAll(() => setTranslation(I18N_EN_US));
afterEach(() => vi.useRealTimers());
/**
 * Without the "Z", `Date.parse` would read a date with a time as local time, and results would
 * depend on the machine.
 */
const utc = (text: string) => Date.parse(`${text}Z`);

describe('TimeFormat', () => {
  // Weeks start on Monday: 10 March 2024 is a Sunday and still belongs to the week of 4 March. An
  // end is the last millisecond of its period.
  it.each([
    ['startOfWeek', '2024-03-10T12:00', '2024-03-04T00:00'],
    ['startOfWeek', '2024-03-04T00:00', '2024-03-04T00:00'],
    ['endOfWeek', '2024-03-10T12:00', '2024-03-10T23:59:59.999'],
    ['endOfMonth', '2024-02-01T00:00', '2024-02-29T23:59:59.999'],
    ['endOfYear', '2024-12-31T23:00', '2024-12-31T23:59:59.999'],
    ['startOfMonth', '2023-12-31T23:00', '2023-12-01T00:00'],
  ] as const)('%s of %s is %s', (bound, moment, expected) => {
    expect(TimeFormat[bound](utc(moment))).toBe(utc(expected));
  });

  it('formats durations and past times', () => {
    const { t } = currentTranslation;
    expect(TimeFormat.formatDuration(t, daysToMs(1) + hoursToMs(2, 3) + 4000)).toMatch(/^1 \S+ 02:03:04$/);
    expect(TimeFormat.formatDuration(t, 59_000)).toBe('00:00:59');
    expect(TimeFormat.formatHours(hoursToMs(100))).toBe('100:00:00');
    expect(TimeFormat.formatPast(t, 0)).toBe('');
    expect(TimeFormat.formatPast(t, Date.now() - daysToMs(2))).toContain('2');
    expect(TimeFormat.formatPast(t, Date.now() + daysToMs(1))).toMatch(/^\d+:\d+/);
  });

  it('uses UTC to decide whether a time is today', () => {
    // It is exactly midnight, so one millisecond earlier is already yesterday.
    vi.useFakeTimers({ now: utc('2024-03-10T00:00') });
    expect([TimeFormat.isToday(Date.now() - 1), TimeFormat.isToday(Date.now())]).toEqual([false, true]);
  });
});

it('the server clock ticks once a second, even after two initializations, and adds a day at midnight', () => {
  // Two seconds from here lead to 00:00:00.5 on the next day. Days are counted by date: the player
  // joined an hour ago and gets 0, then 1 after midnight. A single timer after two calls shows
  // that the first one doesn't keep running.
  vi.useFakeTimers({ now: utc('2024-03-10T23:59:58.500') });
  ServerClock.initialize(utc('2024-03-10T23:00'), utc('2024-03-01T12:00'));
  ServerClock.initialize(utc('2024-03-10T23:00'), utc('2024-03-01T12:00'));
  expect([ServerClock.playerJoinedDays, ServerClock.serverStartedDays, vi.getTimerCount()]).toEqual([
    0, 9, 1,
  ]);
  vi.advanceTimersByTime(secondsToMs(2));
  expect([ServerClock.playerJoinedDays, ServerClock.serverStartedDays]).toEqual([1, 10]);
  ServerClock.dispose();
  expect([ServerClock.playerJoinedDays, vi.getTimerCount()]).toEqual([0, 0]);
});
