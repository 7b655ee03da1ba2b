/** Conditions on the current time. Durations are in milliseconds. */

import { DAY_MS, daysToMs } from '@/core/time-units';
import { CondType, TimeType } from '@/proto-enums';
import { type CompareText, condOpArg } from './compare';
import type { Cond } from './cond';
import { makeValueId } from './value-id';

export const condTime = (timeType: TimeType, op: CompareText, target: number): Cond => ({
  type: CondType.time,
  timeType,
  op: condOpArg(op),
  target,
  valueId: makeValueId(CondType.time),
});

/** `periodic` is the time in ms from the end of the range to its next start. -1 means that it doesn't repeat. */
export const condTimeRange = (timeType: TimeType, start: number, end: number, periodic = -1): Cond => ({
  type: CondType.timeRange,
  timeType,
  start,
  end,
  periodic,
  valueId: makeValueId(CondType.timeRange),
});

export const condDaily = () => condTimeRange(TimeType.startOfDay, 0, DAY_MS - 1, DAY_MS);

/** A condition that is met between two dates, such as "2026-03-06T00:00:00Z". The end is inclusive. */
export const condDateRange = (start: string, end: string) =>
  condTimeRange(TimeType.point, Date.parse(start), Date.parse(end));

/** Day 0 is the day when the server started. `endDay` is exclusive. */
export const condServerDays = (startDay: number, endDay: number, periodic = -1) =>
  condTimeRange(TimeType.startOfServerDay, daysToMs(startDay), daysToMs(endDay) - 1, periodic);

/** Day 0 is the day when the player joined. */
export const condJoinedDays = (op: CompareText, days: number) =>
  condTime(TimeType.startOfJoinedDay, op, daysToMs(days));
