import { AssetType, type FactionType, type UseResultType } from '@/proto-enums';
import { type AssetCfg, assetTable } from '@/rules/assets/asset-tables';
import type { Cmd } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

export interface ItemCfg extends AssetCfg {
  id: number;
  type: UseResultType;
  /** Selling price in gold. 0 means that the item can't be sold. */
  price: number;
  /** Value in diamonds. */
  worth: number;
  /** The page where the player can use or get the item. */
  route?: string;
  tags?: readonly string[];
  /** Cost of using the item once, for example 50 shards. */
  cost?: readonly Cmd[];
  gain?: readonly Cmd[];
  useCond?: Cond;
  /** Star level of the hero that this shard summons. */
  star?: number;
  faction?: FactionType;
}

export const tryItemCfg = (cfgId?: number | null) =>
  cfgId == null ? null : (assetTable(AssetType.item).tryCfg(cfgId) as ItemCfg | null);
