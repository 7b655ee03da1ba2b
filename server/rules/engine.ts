import { type CmdResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { CmdCondPb, CmdPb, CmdProbPb, CmdRandomPb, CmdWeightGroupPb } from '@/alias/commands';
import type { RecordClass } from '@/net/record';
import { type CmdSource, CmdType } from '@/proto-enums';
import { type Player, world } from '../world/world';
import { satisfies } from './conditions';

/** A `CmdPb` message, or a plain object from a configuration table. */
export type Command = CmdPb | { type: CmdType; [field: string]: unknown };
type Results = CmdResultPb | CmdResultPb[] | void;

const appliers = new Map<CmdType, (player: Player, command: Command) => Results>();

/** Registers the function that applies a command type: it changes the player's data and returns the new values. */
export function onCommand<C extends Command>(
  type: RecordClass<C>,
  apply: (player: Player, command: C) => Results,
) {
  const registered = Object.getPrototypeOf(type) as unknown;
  for (const [tag, subtype] of CmdPb.shape.subtypes!.byTag)
    if (subtype === registered) appliers.set(tag, apply as (player: Player, command: Command) => Results);
}

/** Applies costs and gains in order and returns all new values. Refuses the request if the player can't pay a cost. */
export const apply = (player: Player, source: CmdSource, ...commands: (Command | readonly Command[])[]) =>
  CmdResultsPb.create({ source, results: runCommands(player, commands.flat()) });

/** Like `apply`, but returns a plain list of results, for example to combine it with other results. */
export const runCommands = (player: Player, commands: readonly Command[] | null = []): CmdResultPb[] =>
  (commands ?? []).flatMap((command) => {
    const type = command.type!;
    const applier = appliers.get(type);
    if (!applier) console.warn(`Nothing applies the command ${CmdType[type]}`);
    const results = [applier?.(player, command) ?? []].flat();
    for (const result of results) result.type ??= type;
    return results;
  });

onCommand(CmdCondPb, (player, { cond, cmds }) => (satisfies(player, cond) ? runCommands(player, cmds) : []));
onCommand(CmdProbPb, (player, { prob, cmds }) =>
  world().random.chance(prob ?? 0) ? runCommands(player, cmds) : [],
);
onCommand(CmdRandomPb, (player, { count, cmds }) =>
  Array.from({ length: count ?? 1 }, () => runCommands(player, [world().random.pick(cmds ?? [])])).flat(),
);
onCommand(CmdWeightGroupPb, (player, { count, cmds }) =>
  Array.from({ length: count ?? 1 }, () => {
    const entries = cmds ?? [];
    return runCommands(player, world().random.weighted(entries, ({ weight }) => weight ?? 0).cmds);
  }).flat(),
);
