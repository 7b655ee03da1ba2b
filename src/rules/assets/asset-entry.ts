import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import type { AssetType, Quality } from '@/proto-enums';
import type { AssetCfg } from './asset-tables';

/** One asset in a gain, a cost, a price or a holding. */
export interface AssetEntry {
  type: AssetType;
  /** Names a thing in its table; amounts such as gold have none. */
  cfgId?: number;
  /** Negative for a cost. */
  count?: number;
  /** Of a possible gain, from 0 to 1; absent when it is certain. */
  prob?: number;
  /** Of one identified piece of gear, which may differ from that of its row. */
  quality?: Quality;
  /** One owned thing. */
  id?: string;
  /** A piece of gear that the player need not own. */
  gear?: GearIdentifiedPb;
}

/** What a screen draws. */
export interface AssetView {
  type: AssetType;
  cfg: AssetCfg;
  icon: string;
  quality: AssetCfg['quality'];
  name: string;
  count: number;
  id?: string;
}

export const isSameAsset = (a: AssetEntry, b: AssetEntry) => a.type === b.type && a.cfgId === b.cfgId;
