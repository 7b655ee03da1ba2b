import type { Cond } from './cond';

/** Returns a condition and all its parts, innermost first. The condition inside a negation isn't split further. */
export function flattenCond(cond?: Cond | null): Cond[] {
  if (!cond) return [];
  const parts = (cond.conds ?? []).flatMap(flattenCond);
  return [...parts, ...(cond.cond ? [cond.cond] : []), cond];
}
