import type { CondType } from '@/proto-enums';
import type { Cond } from './cond';

/** The name under which the server keeps a counter: "17/3:", "38/200301:valuePack". */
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

/** Counts for one track or event alone, as "dailyQuest" or "bp/daily". */
export const suffixValueId = (cond: Cond, suffix: string): Cond =>
  cond.valueId ? { ...cond, valueId: cond.valueId + suffix } : { ...cond };
