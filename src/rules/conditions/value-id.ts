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

/** Makes the server count a condition separately for one feature, such as "dailyQuest". */
export const suffixValueId = (cond: Cond, suffix: string): Cond =>
  cond.valueId ? { ...cond, valueId: cond.valueId + suffix } : { ...cond };
