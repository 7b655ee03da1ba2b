import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/**
 * Only whether the operator contains `=` matters: `<=` and `>=` check whether the cooldown after the defeat of an NPC
 * has ended, `<` and `>` whether it is still running.
 */
export function checkKilledAt(
  { op, target: cooldownMs }: Cond,
  killedAt: number | null | undefined,
  now: number,
) {
  const cooldownEndsAt = killedAt ? killedAt + (cooldownMs ?? 0) : 0;
  const hasCooldownEnded = now >= cooldownEndsAt;
  switch (op) {
    case CompareOp.le:
    case CompareOp.ge:
      return hasCooldownEnded;
    case CompareOp.lt:
    case CompareOp.gt:
      return !hasCooldownEnded;
    default:
      return !!killedAt && compareNumber(now, op, cooldownEndsAt);
  }
}
