/*
 * Works out in which span of time a condition is met, not just whether it is met now. `checkTime`
 * chooses by type: single comparisons and ranges are placed relative to an anchor, such as the
 * start of the week, while "and" and "or" call `checkTime` for their parts and merge the windows.
 * The same `now` is handed down to all parts, so they are judged at one moment. If no `clock` is
 * given, `ServerClock` supplies the dates of the server and the player.
 */
import { ServerClock } from '@/core/server-clock';
import { DAY_MS } from '@/core/time-units';
import { TimeFormat } from '@/i18n-shared/time-format';
import { CompareOp, CondType, TimeType } from '@/proto-enums';
import type { Cond } from './cond';
import { TimeWindow, TimeWindowState } from './time-window';

/**
 * Only the two times that the anchors read, so that a plain object with these fields can be passed
 * instead of `ServerClock`.
 */
type Clock = Pick<typeof ServerClock, 'playerJoinedAt' | 'serverStartedAt'>;

/**
 * The zero point in epoch ms to which `target`, `start` and `end` are added. The `Record` type
 * makes the compiler demand an entry for every new `TimeType`.
 */
const ANCHORS: Record<TimeType, (now: number, clock: Clock) => number> = {
  // With an anchor of 0, the offsets are themselves times in epoch ms. `condDateRange` uses
  // `point` in this way.
  [TimeType.none]: () => 0,
  [TimeType.immediately]: (now) => now,
  [TimeType.startOfJoinedDay]: (_, clock) => TimeFormat.startOfDay(clock.playerJoinedAt),
  [TimeType.startOfServerDay]: (_, clock) => TimeFormat.startOfDay(clock.serverStartedAt),
  [TimeType.startOfHour]: TimeFormat.startOfHour,
  [TimeType.endOfHour]: TimeFormat.endOfHour,
  [TimeType.startOfDay]: TimeFormat.startOfDay,
  [TimeType.endOfDay]: TimeFormat.endOfDay,
  [TimeType.startOfWeek]: TimeFormat.startOfWeek,
  [TimeType.endOfWeek]: TimeFormat.endOfWeek,
  [TimeType.startOfMonth]: TimeFormat.startOfMonth,
  [TimeType.endOfMonth]: TimeFormat.endOfMonth,
  [TimeType.startOfYear]: TimeFormat.startOfYear,
  [TimeType.endOfYear]: TimeFormat.endOfYear,
  [TimeType.point]: () => 0,
};

/**
 * These types count whole days from a fixed first day. Both the anchor and the compared time are
 * then starts of days.
 */
const isDayCounted = (type: TimeType) =>
  type === TimeType.startOfServerDay || type === TimeType.startOfJoinedDay;

const getTimePoint = (now: number, type: TimeType, clock: Clock = ServerClock) => ANCHORS[type](now, clock);

/** Returns the time to compare: the start of the day for conditions that count days, otherwise `now`. */
const comparisonMillis = (now: number, type: TimeType) =>
  isDayCounted(type) ? TimeFormat.startOfDay(now) : now;

/**
 * Bounds are inclusive, hence the subtracted millisecond. For `condJoinedDays('<', 8)`, `point` is
 * the start of day 8, so the window ends with the last millisecond of day 7. For
 * `condJoinedDays('>', 3)`, it begins one day after the start of day 3, which is the start of day
 * 4.
 */
function checkTimeSingle(now: number, { timeType, op, target }: Cond, clock?: Clock) {
  const type = timeType ?? TimeType.none;
  const compared = comparisonMillis(now, type);
  const point = getTimePoint(now, type, clock) + (target ?? 0);
  // How long `CompareOp.eq` is true: a whole day if the condition counts days, otherwise one millisecond.
  const length = isDayCounted(type) ? DAY_MS : 1;
  switch (op) {
    case CompareOp.eq:
      return TimeWindow.at(compared, point, point + length - 1);
    case CompareOp.gt:
      return TimeWindow.at(compared, point + length, null);
    case CompareOp.ge:
      return TimeWindow.at(compared, point, null);
    case CompareOp.lt:
      return TimeWindow.at(compared, null, point - 1);
    case CompareOp.le:
      return TimeWindow.at(compared, null, point + length - 1);
    // Other operators, such as "!=", can't be expressed as one continuous window and count as met.
    default:
      return TimeWindow.CURRENT;
  }
}

/** Returns the current occurrence of a repeating time window, or `FUTURE` between two occurrences. */
function checkPeriodic(now: number, startAt: number, endAt: number, pause: number) {
  // The end is inclusive, so 1 is added to get the full length. Six days with a pause of eighteen
  // give a cycle of 24 days.
  const cycle = endAt - startAt + 1 + pause;
  // Moves the range by whole cycles to the last occurrence that began by `now`: on day 25 of a
  // 24-day cycle, the shift is 24 days. Before the first start, `Math.floor` gives a negative
  // number, so the cycle also extends backwards.
  const shift = Math.floor((now - startAt) / cycle) * cycle;
  const window = TimeWindow.at(now, startAt + shift, endAt + shift);
  // Between two occurrences the last one is over, but another will come, so `EXPIRED` would be
  // misleading. The returned constant has no bounds and doesn't tell when the next one starts.
  return window.state === TimeWindowState.CURRENT ? window : TimeWindow.FUTURE;
}

function checkTimeRange(now: number, { timeType, start, end, periodic }: Cond, clock?: Clock) {
  const type = timeType ?? TimeType.none;
  // When days are counted, the time is rounded down to midnight, so offsets should be whole days.
  // A start of 12 hours would take effect only on the following day.
  const compared = comparisonMillis(now, type);
  const anchor = getTimePoint(now, type, clock);
  const startAt = anchor + (start ?? 0);
  const endAt = anchor + (end ?? 0);
  // A pause of 0, -1 or null means that the range occurs once.
  return periodic && periodic > 0
    ? checkPeriodic(compared, startAt, endAt, periodic)
    : TimeWindow.at(compared, startAt, endAt);
}

/**
 * Skips empty entries in `conds`, so they influence neither "and" nor "or".
 */
const windowsOf = (now: number, { conds }: Cond, clock?: Clock) =>
  (conds ?? []).flatMap((cond) => (cond ? TimeCondEvaluator.checkTime(now, cond, clock) : []));

export const TimeCondEvaluator = {
  /**
   * Returns the time window in which a condition is met. The `state` of the window says whether it contains `now` (in
   * epoch ms). Parts that don't depend on the time, such as "level 30", count as met.
   */
  checkTime(now: number, cond?: Cond | null, clock?: Clock): TimeWindow {
    switch (cond?.type) {
      case CondType.and:
        return TimeCondEvaluator.checkTimeAnd(now, cond, clock);
      case CondType.or:
        return TimeCondEvaluator.checkTimeOr(now, cond, clock);
      case CondType.time:
        return checkTimeSingle(now, cond, clock);
      case CondType.timeRange:
        return checkTimeRange(now, cond, clock);
      default:
        return TimeWindow.CURRENT;
    }
  },

  // `CURRENT` has no bounds and so doesn't restrict the first window. It is also the result if
  // there are no parts.
  checkTimeAnd: (now: number, cond: Cond, clock?: Clock) =>
    windowsOf(now, cond, clock).reduce((all, window) => all.shrink(now, window), TimeWindow.CURRENT),

  checkTimeOr(now: number, cond: Cond, clock?: Clock) {
    // Starts from the first window and not from `CURRENT`, because expanding a window without
    // bounds would always leave it without bounds.
    const [first, ...others] = windowsOf(now, cond, clock);
    return others.reduce((all, window) => all.expand(now, window), first ?? TimeWindow.CURRENT);
  },

  checkTimeSingle,
  checkTimeRange,
  getTimePoint,
  comparisonMillis,
  isDayCounted,
};
