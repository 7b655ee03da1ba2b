/*
 * Decides whether a player meets a condition and turns an unmet one into an error code. A
 * condition's type is looked up first among the yes/no tests, then among the functions that
 * calculate a number, and otherwise its number comes from the player's counters. The two register
 * functions write to the same maps, so a type must be registered before a condition of that type
 * is evaluated.
 */
import { CompareOp, CondType, ErrorCode } from '@/proto-enums';
import { type Cond, compareNumber } from '@/rules/conditions';
import { TimeCondEvaluator } from '@/rules/conditions/time-cond-evaluator';
import { TimeWindowState } from '@/rules/conditions/time-window';
import { refuse } from '../world/refusal';
import { type Player, world } from '../world/world';
import { type Counter, counters, heroes, items } from './owned';

type GetValue = (player: Player, condition: Cond) => number;

const values = new Map<CondType, GetValue>([
  [CondType.level, ({ profile }) => profile.level],
  [CondType.vipLevel, ({ profile }) => profile.vipLevel],
  [CondType.gold, ({ profile }) => profile.gold],
  [CondType.diamond, ({ profile }) => profile.diamond],
  [CondType.combatPower, ({ profile }) => profile.combatPower],
  [CondType.item, (player, { cfgId }) => items(player)[cfgId!] ?? 0],
  [
    CondType.heroLevel,
    (player, { level }) => Object.values(heroes(player)).filter((hero) => hero.level >= (level ?? 0)).length,
  ],
  [
    CondType.heroGem,
    (player, { cfgId }) =>
      Object.values(heroes(player)).filter(({ gem }) => (gem ?? 0) >= (cfgId ?? 0)).length,
  ],
  [
    CondType.playTime,
    (player, { valueId }) => {
      // The counter holds finished connections, because `countPlayTime` adds a connection when it
      // ends. While `connectedAt` is the later time, the running connection has to be added here.
      const { connectedAt, disconnectedAt } = player.profile;
      return readCounter(player, valueId) + (connectedAt > disconnectedAt ? Date.now() - connectedAt : 0);
    },
  ],
]);

/**
 * Registers the function that calculates the player's progress for a type of condition. For types without such a
 * function, the server counts the player's actions.
 */
export const registerCondValue = (type: CondType, getValue: GetValue) => void values.set(type, getValue);

type Test = (player: Player, condition: Cond) => boolean;

export const timeWindowOf = ({ profile }: Player, condition: Cond) =>
  TimeCondEvaluator.checkTime(Date.now(), condition, {
    playerJoinedAt: profile.createdAt,
    serverStartedAt: world().startedAt,
  });

const isNow: Test = (player, condition) => timeWindowOf(player, condition).state === TimeWindowState.CURRENT;

/**
 * Groups call `satisfies` again for their parts, so they can be nested. An empty `and` is met, an
 * empty `or` isn't, and `not` without a condition fails.
 */
const tests = new Map<CondType, Test>([
  [CondType.time, isNow],
  [CondType.timeRange, isNow],
  [CondType.always, () => true],
  [CondType.never, () => false],
  [CondType.authed, () => true],
  [CondType.hasRole, () => true],
  [CondType.hasGuild, ({ profile }) => profile.guildId !== '0'],
  [CondType.not, (player, { cond }) => !satisfies(player, cond)],
  [CondType.and, (player, { conds }) => (conds ?? []).every((each) => satisfies(player, each))],
  [CondType.or, (player, { conds }) => (conds ?? []).some((each) => satisfies(player, each))],
]);

/** Registers the check for a condition type that doesn't compare a number, e.g. a finished quest. */
export const registerCondTest = (type: CondType, test: Test) => void tests.set(type, test);

/**
 * An expired counter stays stored but reads as 0. A missing or zero `expiresAt` means that it
 * doesn't expire.
 */
export const counterValue = ({ value, expiresAt }: Counter) =>
  expiresAt && expiresAt < Date.now() ? 0 : value;

function readCounter(player: Player, valueId?: string | null) {
  const counter = counters(player)[valueId ?? ''];
  return counter ? counterValue(counter) : 0;
}

/**
 * `??` keeps a calculated 0, so a type with a registered function doesn't fall back to the counter
 * just because the player has nothing.
 */
export const readCondValue = (player: Player, condition: Cond) =>
  values.get(condition.type!)?.(player, condition) ?? readCounter(player, condition.valueId);

export function satisfies(player: Player, condition?: Cond | null): boolean {
  if (!condition) return true;
  // A test takes precedence over a number. Without one, a missing operator means "at least", and a
  // missing target means 0.
  const test = tests.get(condition.type!);
  if (test) return test(player, condition);
  return compareNumber(readCondValue(player, condition), condition.op ?? CompareOp.ge, condition.target ?? 0);
}

const codeByName = ErrorCode as unknown as Record<string, ErrorCode | undefined>;

/**
 * Time has no number to compare: a window that hasn't started counts as below, one that has ended
 * as above.
 */
const isBelow = (player: Player, condition: Cond) =>
  condition.type === CondType.time
    ? timeWindowOf(player, condition).state === TimeWindowState.FUTURE
    : readCondValue(player, condition) < (condition.target ?? 0);

/** Refuses the request if the condition isn't met. The error code says why, e.g. LEVEL_BELOW_REQUIREMENT. */
export function requireCond(player: Player, condition?: Cond | null) {
  // A missing condition returns here, which is why the code below can rely on `condition!`.
  if (satisfies(player, condition)) return;
  // If several conditions are required, report the first one that isn't met.
  if (condition!.type === CondType.and) for (const part of condition!.conds ?? []) requireCond(player, part);
  // Builds the name of the error code from the enum name: `arenaTimes` becomes `ARENA_TIMES`, then
  // `ARENA_TIMES_ABOVE_REQUIREMENT`. A name that `ErrorCode` lacks ends in the general code.
  const subject = CondType[condition!.type!].replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase();
  const side = isBelow(player, condition!) ? 'BELOW' : 'ABOVE';
  refuse(codeByName[`${subject}_${side}_REQUIREMENT`] ?? ErrorCode.CONDITION_NOT_SATISFIED);
}
