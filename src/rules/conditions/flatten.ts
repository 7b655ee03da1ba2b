import type { Cond } from './cond';

/** Every condition of a tree, parts before the whole. What stands under a "not" is not searched. */
export function flattenCond(cond?: Cond | null): Cond[] {
  if (!cond) return [];
  const parts = (cond.conds ?? []).flatMap(flattenCond);
  return [...parts, ...(cond.cond ? [cond.cond] : []), cond];
}
