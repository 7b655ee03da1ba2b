import type { CmdType, CondType, Quality } from '@/proto-enums';
import type { Cond } from '../conditions/cond';

/** The player's amounts that a command can change, in the order in which gains and costs list them. */
export const PLAYER_AMOUNTS = [
  'bountyPoint',
  'gold',
  'diamond',
  'crystal',
  'exp',
  'heroExp',
  'summonShard',
  'vipExp',
] as const;
export type PlayerAmount = (typeof PLAYER_AMOUNTS)[number];

type Changes = { [K in PlayerAmount | 'level' | 'vipLevel']?: number | null };

/**
 * A change of what the player owns: as tables write it with the builders, or as a record of the server. Which
 * fields it has follows from its type. Amounts are signed, so a price is negative; counts are not.
 */
export interface Cmd extends Changes {
  type?: CmdType | null;
  cfgId?: number | null;
  count?: number | null;
  skipCond?: boolean | null;
  quality?: Quality | null;
  /** One owned thing. */
  id?: string | null;
  energy?: number | null;
  heal?: number | null;
  revive?: number | null;
  poison?: number | null;
  solitaryCoin?: number | null;
  value?: number | null;
  valueId?: string | null;
  condType?: CondType | null;
  overwrite?: boolean | null;
  cond?: Cond | null;
  prob?: number | null;
  weight?: number | null;
  cmds?: readonly Cmd[] | null;
}
