import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/** Checks a condition on the cooldown after an NPC's defeat. `target` is the cooldown in ms. */
export function checkKilledAt({ op, target }: Cond, killedAt: number | null | undefined, now: number) {
  const endsAt = killedAt ? killedAt + (target ?? 0) : 0;
  const hasEnded = now >= endsAt;
  switch (op) {
    // A condition can say `endsAt <= now` or `now >= endsAt`.
    case CompareOp.le:
    case CompareOp.ge:
      return hasEnded;
    case CompareOp.lt:
    case CompareOp.gt:
      return !hasEnded;
    default:
      return !!killedAt && compareNumber(now, op, endsAt);
  }
}
