import { DAY_MS, HOUR_MS } from './time-units';

/**
 * Returns the number of local calendar days since 1970-01-01. Dividing the time by 24 hours would be wrong after a
 * change to daylight saving time.
 */
const localDay = (ms: number) => {
  const date = new Date(ms);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
};

/** The start of the UTC month, or of the month that is `months` later. */
const monthStart = (ms: number, months = 0) => {
  const date = new Date(ms);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months);
};

const startOfDay = (ms: number) => ms - (((ms % DAY_MS) + DAY_MS) % DAY_MS);
const startOfHour = (ms: number) => ms - (((ms % HOUR_MS) + HOUR_MS) % HOUR_MS);
const startOfWeek = (ms: number) => startOfDay(ms) - ((new Date(ms).getUTCDay() + 6) % 7) * DAY_MS;
const startOfYear = (ms: number, years = 0) => Date.UTC(new Date(ms).getUTCFullYear() + years, 0);

/** All periods are in UTC, and weeks start on Monday. Only `daysDiff` uses local days. */
export const Calendar = {
  /**
   * Only for server code. In stores and screens, use `isSameDay(ms, ServerClock.now)`: `ServerClock.now` is observable,
   * so red dots and buttons update at midnight.
   */
  isToday: (ms?: number | null) => !!ms && Calendar.utcDaysDiff(ms) === 0,
  isSameDay: (a?: number | null, b?: number | null) => !!a && !!b && startOfDay(a) === startOfDay(b),
  daysDiff: (a: number, b = Date.now()) => localDay(b) - localDay(a),
  /** In stores and screens, pass `ServerClock.now` as `b`. With `Date.now()`, they wouldn't update at midnight. */
  utcDaysDiff: (a: number, b = Date.now()) => (startOfDay(b) - startOfDay(a)) / DAY_MS,

  startOfHour,
  endOfHour: (ms: number) => startOfHour(ms) + HOUR_MS - 1,
  startOfDay,
  endOfDay: (ms: number) => startOfDay(ms) + DAY_MS - 1,
  startOfWeek,
  endOfWeek: (ms: number) => startOfWeek(ms) + 7 * DAY_MS - 1,
  startOfMonth: (ms: number) => monthStart(ms),
  endOfMonth: (ms: number) => monthStart(ms, 1) - 1,
  startOfYear: (ms: number) => startOfYear(ms),
  endOfYear: (ms: number) => startOfYear(ms, 1) - 1,
};
