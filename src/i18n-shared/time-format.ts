import { type Translator, currentTranslation, toPlainText } from '.';
import { DAY_MS, HOUR_MS, msToDays, msToHours, msToMinutes, msToSeconds, pad2 } from '@/core/time-units';

const DATETIME_FORMAT: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
  timeZone: 'UTC',
};
const TIME_FORMAT: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: 'numeric' };

export const formatDatetimeUtc = (ms: number) =>
  currentTranslation.intl?.formatDate(ms, DATETIME_FORMAT) ??
  new Date(ms).toISOString().slice(0, 19).replace('T', ' ');

export function formatClockTime(ms: number) {
  const date = new Date(ms);
  return (
    currentTranslation.intl?.formatTime(ms, TIME_FORMAT) ??
    `${pad2(date.getHours())}:${pad2(date.getMinutes())}`
  );
}

/** The local calendar day as a day number, free of summer time. */
const localDay = (ms: number) => {
  const date = new Date(ms);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
};

/** The UTC month `months` after the one that holds the moment. */
const monthStart = (ms: number, months = 0) => {
  const date = new Date(ms);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months);
};

const startOfDay = (ms: number) => ms - (((ms % DAY_MS) + DAY_MS) % DAY_MS);
const startOfHour = (ms: number) => ms - (((ms % HOUR_MS) + HOUR_MS) % HOUR_MS);
const startOfWeek = (ms: number) => startOfDay(ms) - ((new Date(ms).getUTCDay() + 6) % 7) * DAY_MS;
const startOfYear = (ms: number, years = 0) => Date.UTC(new Date(ms).getUTCFullYear() + years, 0);

const clock = (hours: number, ms: number) =>
  [hours, msToMinutes(ms) % 60, msToSeconds(ms) % 60].map(pad2).join(':');

/** The game's periods are UTC, and weeks begin on Monday; only `formatPast` and `daysDiff` go by local days. */
export const TimeFormat = {
  formatDatetime: formatDatetimeUtc,

  /** A clock time for today, else how many days ago. */
  formatPast(t: Translator, ms?: number | null) {
    if (!ms) return '';
    const days = TimeFormat.daysDiff(ms);
    return days === 0 ? formatClockTime(ms) : toPlainText(t.tpl.daysAgo(days));
  },

  formatDuration(t: Translator, ms: number) {
    const days = msToDays(ms);
    const rest = clock(msToHours(ms) % 24, ms);
    return days >= 1 ? `${toPlainText(t.tpl.days(days))} ${rest}` : rest;
  },

  /** Hours are not wrapped at 24. */
  formatHours: (ms: number) => clock(msToHours(ms), ms),

  isToday: (ms?: number | null) => !!ms && TimeFormat.utcDaysDiff(ms) === 0,
  isSameDay: (a?: number | null, b?: number | null) => !!a && !!b && startOfDay(a) === startOfDay(b),
  daysDiff: (a: number, b = Date.now()) => localDay(b) - localDay(a),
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
