import type { CondType } from '@/proto-enums';
import { type Cmd, cmdCondValue } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';

/** Returns the end of the day or week that contains `now`. */
type EndOfPeriod = (now: number) => number;
interface CountedGroup {
  conds: () => readonly (Cond | null | undefined)[];
  endOfPeriod?: EndOfPeriod;
}

const countedGroups: CountedGroup[] = [];
type ValueId = string;
type Counters = Map<ValueId, { endOfPeriod?: EndOfPeriod }>;
/** A `CondType`, sometimes with a detail: "6" for an arena battle, "33/10" for a new hero with 10 stars. */
type Action = string;
let countersByAction: Map<Action, Counters> | undefined;

/**
 * Makes the server count the actions that these conditions require. For daily or weekly conditions, `endOfPeriod`
 * returns the end of the current day or week.
 */
export function registerCountedConds(conds: CountedGroup['conds'], endOfPeriod?: EndOfPeriod) {
  countedGroups.push({ conds, endOfPeriod });
  countersByAction = undefined;
}

export const countedConds = () => countedGroups.flatMap(({ conds }) => conds().flatMap(flattenCond));

const actionOf = (valueId: ValueId): Action => valueId.slice(0, valueId.indexOf(':'));

function allCounters() {
  const byAction: NonNullable<typeof countersByAction> = new Map();
  for (const { conds, endOfPeriod } of countedGroups) {
    for (const { valueId } of conds().flatMap(flattenCond)) {
      if (!valueId) continue;
      const action = actionOf(valueId);
      const counters: Counters = byAction.get(action) ?? new Map();
      byAction.set(action, counters.set(valueId, { endOfPeriod }));
    }
  }
  return byAction;
}

function countersOf(action: Action) {
  countersByAction ??= allCounters();
  return countersByAction.get(action);
}

/**
 * Returns the commands that count an action for quests and other conditions. Pass them to `apply`. `sub` is a detail of
 * the action, such as a star, a quality or a shop.
 */
export function cmdCountAction(type: CondType, times = 1, sub?: number): Cmd[] {
  const names = sub === undefined ? [`${type}`] : [`${type}`, `${type}/${sub}`];
  return names.flatMap((name) =>
    [...(countersOf(name)?.keys() ?? [])].map((valueId) => cmdCondValue(type, valueId, times)),
  );
}

/** Returns the other counters of the same action. For example, several features can count the same purchase. */
export const otherCountersOf = (valueId: string) =>
  [...(countersOf(actionOf(valueId))?.keys() ?? [])].filter((other) => other !== valueId);

/** Undefined if the counter never expires. */
export const counterExpiresAt = (valueId: string) =>
  countersOf(actionOf(valueId))?.get(valueId)?.endOfPeriod?.(Date.now());
