/*
 * Checks the condition functions together with the evaluator, on days counted from a fixed start
 * date. The table test reduces the state on each chosen day to one letter, so that a string such
 * as "FCE" shows the course of a condition. The last test checks exact bounds. All of them depend
 * on the `ServerClock` that is initialized first.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { DAY_MS, daysToMs } from '@/core/time-units';
import { TimeType } from '@/proto-enums';
import * as c from './index';
import { TimeCondEvaluator } from './time-cond-evaluator';

/** The day when the server started and the player joined. */
const START = Date.UTC(2026, 2, 2);

// Both times lie within the first day, about 13.9 and 1.9 hours after its start. The tests
// therefore also show that days are counted from midnight and not from these moments.
beforeAll(() => {
  vi.useFakeTimers();
  ServerClock.initialize(START + 50_000_000, START + 7_000_000);
});
afterAll(() => {
  ServerClock.dispose();
  vi.useRealTimers();
});

/** The state at 8:00 on each day, as its first letter: Current, Future or Expired. */
const states = (cond: c.Cond, days: number[]) =>
  days.map((day) => TimeCondEvaluator.checkTime(START + day * DAY_MS + 28_800_000, cond).state[0]).join('');

/**
 * From the start of day 4 to the start of day 10. At 8:00 on day 10, the event is already over.
 */
const event = c.condDateRange('2026-03-06T00:00:00Z', '2026-03-12T00:00:00Z');
/**
 * The level counts as met here, so only the two conditions on days shape the window, which covers
 * days 0 to 7.
 */
const firstWeek = c.condAnd(c.condJoinedDays('>=', 0), c.condJoinedDays('<', 8), c.condLevel(30));

// Each row holds the title, the condition, the days to check and one expected letter per day. In
// the row with the pause, the cycle lasts 24 days, so days 24 and 29 correspond to days 0 and 5,
// and day 30 to day 6.
test.each<[string, c.Cond, number[], string]>([
  ['on the first eight days', c.condJoinedDays('<', 8), [0, 7, 8], 'CCE'],
  ['from the third day', c.condJoinedDays('>=', 2), [0, 1, 2, 50], 'FFCC'],
  ['on the fourth day', c.condJoinedDays('==', 3), [2, 3, 4], 'FCE'],
  ['after the fourth day', c.condJoinedDays('>', 3), [3, 4], 'FC'],
  ['until the fourth day', c.condJoinedDays('<=', 3), [3, 4], 'CE'],
  ['on every day with any other operator', c.condJoinedDays('!=', 3), [3, 4], 'CC'],
  ['between two dates', event, [3, 4, 9, 10], 'FCCE'],
  ['every day', c.condDaily(), [0, 9], 'CC'],
  [
    'for six days, and again after a pause of eighteen days',
    c.condServerDays(0, 6, daysToMs(18)),
    [0, 5, 6, 23, 24, 29, 30],
    'CCFFCCF',
  ],
  ['on the next six days of the cycle', c.condServerDays(6, 12, daysToMs(18)), [0, 5, 6, 11, 12], 'FFCCF'],
  ['only once if there is no pause', c.condServerDays(0, 6, 0), [5, 6], 'CE'],
  ['while all parts of an "and" are met', firstWeek, [0, 7, 8], 'CCE'],
  [
    'also between the two periods of an "or"',
    c.condOr(c.condServerDays(0, 5), c.condServerDays(7, 9)),
    [0, 6, 8, 9],
    'CCCE',
  ],
  [
    'always if one part of an "or" is not about time',
    c.condOr(c.condServerDays(0, 5), c.condLevel(3)),
    [9],
    'C',
  ],
])('a time condition is met %s', (_, cond, days, expected) => expect(states(cond, days)).toBe(expected));

test('returns the start and end of the time window', () => {
  // Day 7 is the last day, so the window ends one millisecond before day 8.
  expect(TimeCondEvaluator.checkTime(START, firstWeek).endAt).toBe(START + 8 * DAY_MS - 1);
  expect(TimeCondEvaluator.checkTime(START + 5, c.condDaily()).endAt).toBe(START + DAY_MS - 1);
  const season = c.condServerDays(0, 6, daysToMs(18));
  // Day 25 is in the second cycle, which began on day 24.
  expect(TimeCondEvaluator.checkTime(START + 25 * DAY_MS, season).startAt).toBe(START + 24 * DAY_MS);
  // The start date is a Monday, so the week of the Saturday five days later begins on that date.
  expect(TimeCondEvaluator.getTimePoint(START + 5 * DAY_MS, TimeType.startOfWeek)).toBe(START);
});
