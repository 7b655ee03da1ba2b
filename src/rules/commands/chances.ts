/*
 * Builds commands that wrap others in a condition or a chance. Outcomes of a weighted choice are
 * themselves commands of type `weight`, which hold the commands to run. They can be given as pairs
 * to `cmdWeightGroup` or as `ChanceEntry` objects to `cmdChanceGroup`, and both produce the same
 * structure.
 */
import { CmdType } from '@/proto-enums';
import type { Cond } from '../conditions/cond';
import { condItem } from '../conditions/counted';
import { condAnd, condQuestActive } from '../conditions/states';
import { cmdDiamond, cmdGold, cmdHeroExp } from './amounts';
import type { Cmd } from './cmd';
import { cmdAddGear, cmdAddItem, cmdAddTrinket } from './collectibles';

/**
 * `AssetList` doesn't look inside this command, so conditional gains don't appear in its lists.
 */
export const cmdCond = (cond: Cond, ...cmds: Cmd[]): Cmd => ({ type: CmdType.cond, cond, cmds });

/** Runs the commands with a chance from 0 to 1. Larger numbers are ten-thousandths: 2500 is 25 %. */
export const cmdProb = (prob: number, cmds: readonly Cmd[]): Cmd => ({
  type: CmdType.prob,
  prob: prob > 1 ? prob / 10_000 : prob,
  cmds,
});

/** Runs one of the commands, all with the same chance. */
export const cmdRandom = (...cmds: Cmd[]): Cmd => ({ type: CmdType.random, count: 1, cmds });

/**
 * A weight has no fixed scale: its chance is its share of the group's total.
 */
export const cmdWeight = (weight: number, cmds: readonly Cmd[]): Cmd => ({
  type: CmdType.weight,
  weight,
  cmds,
});

/** Runs one random entry. Entries with a higher weight are more likely. */
export const cmdWeightGroup = (...entries: [weight: number, gain: Cmd | readonly Cmd[]][]): Cmd => ({
  type: CmdType.weightGroup,
  count: 1,
  cmds: entries.map(([weight, gain]) => cmdWeight(weight, [gain].flat())),
});

/** Drops an item while the quest is active and the player holds fewer than `max`. */
export function cmdQuestItemDrop(questId: number, itemId: number, max: number, prob = 1) {
  const item = cmdAddItem(itemId, 1);
  // A certain drop needs no `prob` wrapper around it.
  const drop = prob === 1 ? item : cmdProb(prob, [item]);
  // With a `max` of 4, a player who holds 3 can still get one and then has 4, after which the
  // condition stops further drops.
  return cmdCond(condAnd(condQuestActive(questId), condItem(itemId, '<', max)), drop);
}

/**
 * An outcome that isn't a command yet. `chance` is a relative weight here, not a number from 0 to
 * 1.
 */
export interface ChanceEntry {
  chance: number;
  cmds: readonly Cmd[];
}

export function withChance(cmd: Cmd, chance: number): ChanceEntry;
export function withChance(cmd: Cmd): Cmd;
export function withChance(cmd: Cmd, chance?: number): Cmd | ChanceEntry;
export function withChance(cmd: Cmd, chance?: number) {
  // Compares with undefined so that a chance of 0 still gives a `ChanceEntry`.
  return chance === undefined ? cmd : { chance, cmds: [cmd] };
}
/**
 * An outcome without a gain. Next to an entry with chance 3, `emptyChance(8)` means that nothing
 * drops in 8 of 11 cases.
 */
export const emptyChance = (chance: number): ChanceEntry => ({ chance, cmds: [] });

export const cmdChanceGroup = (...entries: ChanceEntry[]): Cmd => ({
  type: CmdType.weightGroup,
  count: 1,
  cmds: entries.map(({ chance, cmds }) => cmdWeight(chance, cmds)),
});

/**
 * An extra last argument changes the result from a command to an entry for `cmdChanceGroup`.
 */
type OptionalChance<A extends unknown[]> = {
  (...args: [...A, chance: number]): ChanceEntry;
  (...args: A): Cmd;
};
/**
 * `size` is the number of arguments for `make`, and the one after them is the chance.
 * `make.length` can't replace it, because JavaScript doesn't count parameters with a default: it
 * is 1 for `cmdAddItem`. For `(10_005, 12, 3)` and size 2, the item gets 12 pieces and the chance
 * is 3.
 */
const withOptionalChance = <A extends unknown[]>(make: (...args: A) => Cmd, size: A['length']) =>
  ((...args: unknown[]) =>
    withChance(make(...(args.slice(0, size) as A)), args[size] as number | undefined)) as OptionalChance<A>;

export const cmdAddItemChance = withOptionalChance<[cfgId: number, count: number]>(cmdAddItem, 2);
export const cmdAddTrinketChance = withOptionalChance<[cfgId: number, count: number]>(cmdAddTrinket, 2);
/**
 * The second argument is the chance, not a count, so this is one piece of gear.
 */
export const cmdAddGearChance = withOptionalChance<[cfgId: number]>(cmdAddGear, 1);
export const cmdGoldChance = withOptionalChance<[amount: number]>(cmdGold, 1);
export const cmdDiamondChance = withOptionalChance<[amount: number]>(cmdDiamond, 1);
export const cmdHeroExpChance = withOptionalChance<[amount: number]>(cmdHeroExp, 1);

export const weightedValues = <T>(...pairs: [value: T, weight: number][]) =>
  pairs.map(([value, weight]) => ({ value, weight }));
