import type { Cond } from './cond';

/** Returns nested conditions before the condition that contains them. Only the direct child of a "not" is included. */
export function flattenCond(cond?: Cond | null): Cond[] {
  if (!cond) return [];
  const parts = (cond.conds ?? []).flatMap(flattenCond);
  return [...parts, ...(cond.cond ? [cond.cond] : []), cond];
}
