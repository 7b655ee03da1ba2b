import { Calendar } from '@/core/calendar';
import { ServerClock } from '@/core/server-clock';
import { msToDays, msToHours, msToMinutes, msToSeconds, pad2 } from '@/core/time-units';
import { type Translator, currentTranslation, toPlainText } from '.';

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

const clock = (hours: number, ms: number) =>
  [hours, msToMinutes(ms) % 60, msToSeconds(ms) % 60].map(pad2).join(':');

export const TimeFormat = {
  ...Calendar,

  formatDatetime: formatDatetimeUtc,

  /**
   * For example "14:05" or, if it wasn't today, "2 days ago". Times in the future also count as today, because the
   * device's clock can be slow.
   */
  formatPast(t: Translator, ms?: number | null) {
    if (!ms) return '';
    // Reading `ServerClock.localDay` updates the text at midnight.
    void ServerClock.localDay;
    const days = TimeFormat.daysDiff(ms);
    return days <= 0 ? formatClockTime(ms) : toPlainText(t.tpl.daysAgo(days));
  },

  formatDuration(t: Translator, ms: number) {
    const days = msToDays(ms);
    const rest = clock(msToHours(ms) % 24, ms);
    return days >= 1 ? `${toPlainText(t.tpl.days(days))} ${rest}` : rest;
  },

  /** For example "26:03:05": more than 24 hours don't become days. */
  formatHours: (ms: number) => clock(msToHours(ms), ms),
};
