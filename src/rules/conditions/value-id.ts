import type { CondType } from '@/proto-enums';
import type { Cond } from './cond';

/**
 * Returns the id of a counter (`CondValue`). For example, "17/3:" counts gear of quality 3, because 17 is
 * `CondType.gearTotal`.
 */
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
 * Adds a suffix such as "dailyQuest" to the `valueId`, so that the condition gets a separate counter of the player's
 * progress. Conditions with the same `valueId` share a counter.
 */
export const suffixValueId = (cond: Cond, suffix: string): Cond =>
  cond.valueId ? { ...cond, valueId: cond.valueId + suffix } : { ...cond };
