import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/**
 * Checks how long ago an NPC was defeated. `le` and `ge` both mean "at least `target` ms ago". `lt` and `gt` both mean
 * "less than `target` ms ago".
 */
export function checkKilledAt({ op, target }: Cond, killedAt: number | null | undefined, now: number) {
  const endsAt = killedAt ? killedAt + (target ?? 0) : 0;
  const hasPassed = now >= endsAt;
  switch (op) {
    case CompareOp.le:
    case CompareOp.ge:
      return hasPassed;
    case CompareOp.lt:
    case CompareOp.gt:
      return !hasPassed;
    default:
      return !!killedAt && compareNumber(now, op, endsAt);
  }
}
