/*
 * Evaluates conditions against the state of a player. `satisfies` first looks for a test that
 * decides by itself, and otherwise compares the number from `valueOf` with the target. `valueOf`
 * prefers a registered reader and falls back to a counter of the player. Features extend both maps
 * at run time, and must do so before a condition of their type is evaluated. `demand` turns an
 * unmet condition into a refusal.
 */
import { CompareOp, CondType, ErrorCode } from '@/proto-enums';
import { type Cond, compareNumber } from '@/rules/conditions';
import { type Counter, counters, heroes, items } from './owned';
import { refuse } from './refusal';
import type { Player } from './world';

type Value = (player: Player, condition: Cond) => number;

const values = new Map<CondType, Value>([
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
]);

/** Tells how to read a value that a feature keeps itself. Every other type reads its counter. */
export const conditionValue = (type: CondType, value: Value) => void values.set(type, value);

type Test = (player: Player, condition: Cond) => boolean;

const tests = new Map<CondType, Test>([
  [CondType.always, () => true],
  [CondType.never, () => false],
  [CondType.authed, () => true],
  [CondType.hasRole, () => true],
  [CondType.hasGuild, ({ profile }) => profile.guildId !== '0'],
  [CondType.not, (player, { cond }) => !satisfies(player, cond)],
  [CondType.and, (player, { conds }) => (conds ?? []).every((each) => satisfies(player, each))],
  [CondType.or, (player, { conds }) => (conds ?? []).some((each) => satisfies(player, each))],
]);

/** For conditions that compare no number: quests, regions, times. */
export const conditionTest = (type: CondType, test: Test) => void tests.set(type, test);

/**
 * A counter without `expiresAt` never expires. An expired one reads as 0 but isn't deleted.
 */
export const liveValue = ({ value, expiresAt }: Counter) => (expiresAt && expiresAt < Date.now() ? 0 : value);

export function valueOf(player: Player, condition: Cond) {
  const read = values.get(condition.type!);
  if (read) return read(player, condition);
  const counter = counters(player)[condition.valueId ?? ''];
  return counter ? liveValue(counter) : 0;
}

export function satisfies(player: Player, condition?: Cond | null): boolean {
  // A missing condition holds, so a `not` without an inner condition fails. Likewise, an empty
  // `and` holds and an empty `or` fails.
  if (!condition) return true;
  const test = tests.get(condition.type!);
  if (test) return test(player, condition);
  // Without an operator, the value must reach the target: level 12 satisfies a target of 10.
  return compareNumber(valueOf(player, condition), condition.op ?? CompareOp.ge, condition.target ?? 0);
}

const codeByName = ErrorCode as unknown as Record<string, ErrorCode | undefined>;

/** Refuses unless the condition holds, with the code that names what is missing. */
export function demand(player: Player, condition?: Cond | null) {
  if (satisfies(player, condition)) return;
  // Builds the name of an error code: `heroLevel` becomes `HERO_LEVEL`, and a value below the
  // target gives `HERO_LEVEL_BELOW_REQUIREMENT`. Names without a code fall back to the general
  // one.
  const subject = CondType[condition!.type!].replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase();
  const side = valueOf(player, condition!) < (condition!.target ?? 0) ? 'BELOW' : 'ABOVE';
  refuse(codeByName[`${subject}_${side}_REQUIREMENT`] ?? ErrorCode.CONDITION_NOT_SATISFIED);
}
