import type { ClaimStatus, CmdSource, CompareOp, CondType, Difficulty, Quality } from '@/proto-enums';
import type { ShopType, TimeType } from '@/proto-enums';

/**
 * When something is allowed: as the tables write it with the builders, or as a record of the server. Which
 * fields it has follows from its type.
 */
export interface Cond {
  type?: CondType | null;
  /** The counter of the server that it compares. */
  valueId?: string | null;
  op?: CompareOp | null;
  /** What is asked for. Only conditions with a target have a progress to show. */
  target?: number | null;
  cond?: Cond | null;
  conds?: readonly (Cond | null | undefined)[] | null;
  /** An item, character, region, quest, product ... by the type. */
  cfgId?: number | null;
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
  periodic?: number | null;
}
