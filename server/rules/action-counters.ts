import type { CondType } from '@/proto-enums';
import { type Cmd, cmdCondValue } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';

/** When a count begins anew; absent: never. */
type EndOfCount = (now: number) => number;
interface Counted {
  conds: () => readonly (Cond | null | undefined)[];
  lapse?: EndOfCount;
}

const features: Counted[] = [];
/** The counters of each cmdCountAction, as "6" or "33/10", and when they lapse. */
let counters: Map<string, Map<string, EndOfCount | undefined>> | undefined;

/**
 * A feature tells which conditions it asks for: from then on the server counts the deeds that they speak of.
 * Daily ones say when the day's count ends.
 */
export function registerCountedConds(conds: Counted['conds'], lapse?: EndOfCount) {
  features.push({ conds, lapse });
  counters = undefined;
}

/** All conditions that features ask for. */
export const countedConds = () => features.flatMap(({ conds }) => conds().flatMap(flattenCond));

function allCounters() {
  const byDeed: NonNullable<typeof counters> = new Map();
  for (const { conds, lapse } of features) {
    for (const { valueId } of conds().flatMap(flattenCond)) {
      if (!valueId) continue;
      const cmdCountAction = valueId.slice(0, valueId.indexOf(':'));
      byDeed.set(
        cmdCountAction,
        (byDeed.get(cmdCountAction) ?? new Map<string, EndOfCount | undefined>()).set(valueId, lapse),
      );
    }
  }
  return byDeed;
}

/**
 * The player has done something that conditions count: `apply(player, source, cost, cmdCountAction(CondType.arenaTimes))`.
 * `sub` is what the counter's name holds after the type: a star, a quality, a shop, a character.
 */
export function cmdCountAction(type: CondType, times = 1, sub?: number): Cmd[] {
  counters ??= allCounters();
  const names = sub === undefined ? [`${type}`] : [`${type}`, `${type}/${sub}`];
  return names.flatMap((name) =>
    [...(counters!.get(name)?.keys() ?? [])].map((valueId) => cmdCondValue(type, valueId, times)),
  );
}

/** The other counters of the same cmdCountAction: a purchase counts for each event that asks for it. */
export const otherCountersOf = (valueId: string) => {
  counters ??= allCounters();
  const all = counters.get(valueId.slice(0, valueId.indexOf(':')));
  return [...(all?.keys() ?? [])].filter((other) => other !== valueId);
};

/** When a count that begins now will lapse. */
export function counterEndOf(valueId: string) {
  counters ??= allCounters();
  return counters.get(valueId.slice(0, valueId.indexOf(':')))?.get(valueId)?.(Date.now());
}
