import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/** Depending on `op`, checks whether the cooldown of `target` ms after an NPC's defeat is over or still running. */
export function checkKilledAt({ op, target }: Cond, killedAt: number | null | undefined, now: number) {
  const endsAt = killedAt ? killedAt + (target ?? 0) : 0;
  const isOver = now >= endsAt;
  switch (op) {
    case CompareOp.le:
    case CompareOp.ge:
      return isOver;
    case CompareOp.lt:
    case CompareOp.gt:
      return !isOver;
    default:
      return !!killedAt && compareNumber(now, op, endsAt);
  }
}
