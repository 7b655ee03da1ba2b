import { conditionStore } from '../condition-store';
import type { Cond } from './cond';
import { CondHelper } from './cond-helper';

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Returns the progress of a condition, summed up over its parts. If `complete` is true, the progress is full. */
export function condProgressValue(cond: Cond, complete: boolean) {
  const parts = CondHelper.targetConds(cond);
  if (!parts.length) return { value: complete || conditionStore.satisfy(cond) ? 1 : 0, maxValue: 1 };
  return {
    value: sum(
      parts.map((part) => (complete ? part.target! : Math.min(conditionStore.getValue(part), part.target!))),
    ),
    maxValue: sum(parts.map(({ target }) => target!)),
  };
}
