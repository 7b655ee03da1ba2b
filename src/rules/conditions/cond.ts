import type { ClaimStatus, CmdSource, CompareOp, CondType, Difficulty, Quality } from '@/proto-enums';
import type { ShopType, TimeType } from '@/proto-enums';

/** A requirement, from the server or a function such as `condLevel`. Its type determines which fields it has. */
export interface Cond {
  type?: CondType | null;
  /** The id of the counter (`CondValue`) that is compared with the target. */
  valueId?: string | null;
  op?: CompareOp | null;
  /** The number to reach, such as 30 for "level 30". Not all conditions have one. */
  target?: number | null;
  cond?: Cond | null;
  conds?: readonly (Cond | null | undefined)[] | null;
  /** The configuration id of an item, NPC, region, quest or product, depending on the type. */
  cfgId?: number | null;
  /** The id of one of several NPCs with the same `cfgId`. */
  id?: number | null;
  quality?: Quality | null;
  star?: number | null;
  level?: number | null;
  source?: CmdSource | null;
  shopType?: ShopType | null;
  difficulty?: Difficulty | null;
  daily?: boolean | null;
  statuses?: readonly ClaimStatus[] | null;
  role?: string | null;
  authority?: string | null;
  timeType?: TimeType | null;
  start?: number | null;
  end?: number | null;
  /** The time in ms from the end of a time range to its next start. -1 means that it doesn't repeat. */
  periodic?: number | null;
}
