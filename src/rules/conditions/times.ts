/** Conditions about the present time. All lengths are in milliseconds. */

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

/** `periodic`: the pause until the window comes back; -1: never. */
export const condTimeRange = (timeType: TimeType, start: number, end: number, periodic = -1): Cond => ({
  type: CondType.timeRange,
  timeType,
  start,
  end,
  periodic,
  valueId: makeValueId(CondType.timeRange),
});

export const condDaily = () => condTimeRange(TimeType.startOfDay, 0, DAY_MS - 1, DAY_MS);

/** Both as "2026-03-06T00:00:00Z"; the end is included. */
export const condDateRange = (start: string, end: string) =>
  condTimeRange(TimeType.point, Date.parse(start), Date.parse(end));

/** From one day up to but not including the other, counted from 0, the day the server started. */
export const condServerDays = (startDay: number, endDay: number, periodic = -1) =>
  condTimeRange(TimeType.startOfServerDay, daysToMs(startDay), daysToMs(endDay) - 1, periodic);

/** Counted from 0, the day the player joined. */
export const condJoinedDays = (op: CompareText, days: number) =>
  condTime(TimeType.startOfJoinedDay, op, daysToMs(days));
