import type { CmdType, CondType, Quality } from '@/proto-enums';
import type { Cond } from '../conditions/cond';

/** The player's currencies and points, in display order. */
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
 * A change to the player's data, from the server or a function such as `cmdGold`. Its type determines which fields it
 * has. Amounts such as `gold` are negative for a cost; `count` is always positive.
 */
export interface Cmd extends Changes {
  type?: CmdType | null;
  cfgId?: number | null;
  count?: number | null;
  /** If true, quests don't count the gear as received, for example because it only returns to the bag. */
  skipCond?: boolean | null;
  quality?: Quality | null;
  /** The id of the mount that a `delMountById` command removes. */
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
