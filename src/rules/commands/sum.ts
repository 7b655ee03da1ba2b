import { CmdType } from '@/proto-enums';
import { type Cmd, PLAYER_AMOUNTS } from './cmd';

const keyOf = ({ type, cfgId }: Cmd) => `${type}:${cfgId ?? ''}`;

/** Combines commands with the same type and configuration id. */
export function sumCmds(cmds: readonly Cmd[]): Cmd[] {
  const sums = new Map<string, Cmd>();
  for (const cmd of cmds) {
    const sum = sums.get(keyOf(cmd));
    if (!sum) sums.set(keyOf(cmd), { ...cmd });
    else if (cmd.type !== CmdType.changePlayer) sum.count = (sum.count ?? 1) + (cmd.count ?? 1);
    else
      for (const amount of PLAYER_AMOUNTS) if (cmd[amount]) sum[amount] = (sum[amount] ?? 0) + cmd[amount]!;
  }
  return [...sums.values()];
}

/** Multiplies the amounts in commands, such as gold. Doesn't work for commands with random results. */
export const multiplyCmds = (cmds: readonly Cmd[], times: number): Cmd[] =>
  cmds.map((cmd) =>
    cmd.type === CmdType.changePlayer
      ? {
          ...cmd,
          ...Object.fromEntries(
            PLAYER_AMOUNTS.flatMap((name) => (cmd[name] ? [[name, cmd[name] * times]] : [])),
          ),
        }
      : { ...cmd, count: (cmd.count ?? 1) * times },
  );
