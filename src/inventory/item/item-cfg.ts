import { AssetType, type FactionType, type UseResultType } from '@/proto-enums';
import { type AssetCfg, assetTable } from '@/rules/assets/asset-tables';
import type { Cmd } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

/** What the item table tells of an item. */
export interface ItemCfg extends AssetCfg {
  id: number;
  type: UseResultType;
  /** In gold, when it is sold; 0: it can't be. */
  price: number;
  /** In diamonds. */
  worth: number;
  /** Where basic items are found; may be empty. */
  route?: string;
  tags?: readonly string[];
  /** Of one use. */
  cost?: readonly Cmd[];
  gain?: readonly Cmd[];
  useCond?: Cond;
  /** Of the hero that a faction's shard summons. */
  star?: number;
  faction?: FactionType;
}

export const tryItemCfg = (cfgId?: number | null) =>
  cfgId == null ? null : (assetTable(AssetType.item).tryCfg(cfgId) as ItemCfg | null);
