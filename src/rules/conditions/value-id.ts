import type { CondType } from '@/proto-enums';
import type { Cond } from './cond';

/** Returns the id of a counter (`CondValue`), for example "17/3:" or "38/200301:valuePack". */
export const makeValueId = (type: CondType, sub?: number | string | null, ...args: (number | string)[]) =>
  `${type}${sub == null ? '' : `/${sub}`}:${args.join('/')}`;

export const withValueId = (
  cond: Cond,
  sub?: number | string | null,
  ...args: (number | string)[]
): Cond => ({
  ...cond,
  valueId: makeValueId(cond.type!, sub, ...args),
});

/**
 * The server counts the player's progress, such as won fights, once for each `valueId`. A suffix such as "dailyQuest"
 * creates a separate counter.
 */
export const suffixValueId = (cond: Cond, suffix: string): Cond =>
  cond.valueId ? { ...cond, valueId: cond.valueId + suffix } : { ...cond };
