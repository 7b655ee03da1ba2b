import type { Cond } from './cond';

/** Returns a condition and all its parts, innermost parts first. The parts of a negated condition aren't included. */
export function flattenCond(cond?: Cond | null): Cond[] {
  if (!cond) return [];
  const parts = (cond.conds ?? []).flatMap(flattenCond);
  return [...parts, ...(cond.cond ? [cond.cond] : []), cond];
}
