import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/**
 * Checks the cooldown of `target` ms after an NPC was defeated. With `le` or `ge`, the cooldown must be over. With `lt`
 * or `gt`, the cooldown must still be running.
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
