import type { CondType } from '@/proto-enums';
import { type Cmd, cmdCondValue } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';

type EndOfCount = (now: number) => number;
interface Counted {
  conds: () => readonly (Cond | null | undefined)[];
  endOfCount?: EndOfCount;
}

const features: Counted[] = [];
/**
 * For each action, its counters by `valueId`, each with the function that calculates when it ends. The key of an action
 * is the number of its `CondType`, sometimes with a detail: "6" or "33/10".
 */
let counters: Map<string, Map<string, EndOfCount | undefined>> | undefined;

/**
 * Makes the server count the actions that these conditions require. For daily or weekly conditions, `endOfCount`
 * returns the time at which the counter ends.
 */
export function registerCountedConds(conds: Counted['conds'], endOfCount?: EndOfCount) {
  features.push({ conds, endOfCount });
  counters = undefined;
}

export const countedConds = () => features.flatMap(({ conds }) => conds().flatMap(flattenCond));

function allCounters() {
  const byAction: NonNullable<typeof counters> = new Map();
  for (const { conds, endOfCount } of features) {
    for (const { valueId } of conds().flatMap(flattenCond)) {
      if (!valueId) continue;
      const action = valueId.slice(0, valueId.indexOf(':'));
      byAction.set(
        action,
        (byAction.get(action) ?? new Map<string, EndOfCount | undefined>()).set(valueId, endOfCount),
      );
    }
  }
  return byAction;
}

/**
 * Returns the commands that count an action. Pass them to `apply`. `sub` is a detail that some conditions require, such
 * as a star, a quality or a shop.
 */
export function cmdCountAction(type: CondType, times = 1, sub?: number): Cmd[] {
  counters ??= allCounters();
  const names = sub === undefined ? [`${type}`] : [`${type}`, `${type}/${sub}`];
  return names.flatMap((name) =>
    [...(counters!.get(name)?.keys() ?? [])].map((valueId) => cmdCondValue(type, valueId, times)),
  );
}

/** Returns the other counters of the same action. For example, each event has its own counter for purchases. */
export const otherCountersOf = (valueId: string) => {
  counters ??= allCounters();
  const all = counters.get(valueId.slice(0, valueId.indexOf(':')));
  return [...(all?.keys() ?? [])].filter((other) => other !== valueId);
};

/** Undefined if the counter never ends. */
export function counterEndOf(valueId: string) {
  counters ??= allCounters();
  return counters.get(valueId.slice(0, valueId.indexOf(':')))?.get(valueId)?.(Date.now());
}
