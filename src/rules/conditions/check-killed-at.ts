import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/** Checks whether `target` ms have passed since an NPC's defeat (`le` or `ge`) or haven't passed yet (`lt` or `gt`). */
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
