/*
 * Turns commands into their opposites, so that a cost can be refunded or a gain taken back. Item
 * and gear commands swap adding and removing but keep their count, while player changes get
 * negated amounts.
 */
import { CmdType } from '@/proto-enums';
import { type Cmd, PLAYER_AMOUNTS } from './cmd';
import { cmdAddGear, cmdAddItem, cmdDelGear, cmdDelItem } from './collectibles';

const REVERTED = [...PLAYER_AMOUNTS.slice(0, 6), 'level', ...PLAYER_AMOUNTS.slice(6), 'vipLevel'] as const;

/** Returns the command that refunds a cost or takes back a gain. */
export function revertCmd(cmd: Cmd): Cmd | Cmd[] {
  const { type, cfgId, count } = cmd;
  switch (type) {
    case CmdType.addItem:
      return cmdDelItem(cfgId!, count!);
    case CmdType.delItem:
      return cmdAddItem(cfgId!, count!);
    case CmdType.addGear:
      return cmdDelGear(cfgId!, count ?? 1);
    case CmdType.delGear:
      return cmdAddGear(cfgId!, count ?? 1);
    case CmdType.changePlayer:
      // Each nonzero field becomes its own command: `level: 2, vipLevel: 1` gives one with `level:
      // -2` and one with `vipLevel: -1`.
      return REVERTED.flatMap((field) => (cmd[field] ? { type, [field]: -cmd[field] } : []));
    default:
      throw new Error(`Unhandled revert type ${type}`);
  }
}

export const revertCmds = (cmds: readonly Cmd[]): Cmd[] => cmds.flatMap(revertCmd);
