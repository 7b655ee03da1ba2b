import { CompareOp } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';

/**
 * Checks how long ago an NPC was defeated. Both `<=` and `>=` mean "at least `target` ms ago, or never". Both `<` and
 * `>` mean "less than `target` ms ago".
 */
export function checkKilledAt({ op, target }: Cond, killedAt: number | null | undefined, now: number) {
  const meansLongAgo = op === CompareOp.le || op === CompareOp.ge;
  if (!killedAt) return meansLongAgo;
  const until = killedAt + (target ?? 0);
  if (meansLongAgo) return now >= until;
  if (op === CompareOp.lt || op === CompareOp.gt) return now < until;
  return compareNumber(now, op, until);
}
