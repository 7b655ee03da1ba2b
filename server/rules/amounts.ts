import { ErrorCode } from '@/proto-enums';
import { refuse } from '../world/refusal';

type Amounts<K extends string> = { [name in K]?: number | null };

/**
 * Adds `changes` to `owned` and returns the new values of the changed amounts. Refuses the request if an amount would
 * fall below 0.
 */
export function changeAmounts<K extends string>(
  owned: Record<NoInfer<K>, number>,
  changes: Amounts<NoInfer<K>>,
  shortageErrors: Readonly<Record<K, ErrorCode>>,
): Amounts<K> {
  const now: Amounts<K> = {};
  for (const name of Object.keys(shortageErrors) as K[]) {
    const change = changes[name];
    if (!change) continue;
    if (owned[name] + change < 0) refuse(shortageErrors[name]);
    now[name] = owned[name] += change;
  }
  return now;
}

export const requireValidCount = (count?: number | null) =>
  count && count > 0 && Number.isSafeInteger(count) ? count : refuse(ErrorCode.BAD_REQUEST);
