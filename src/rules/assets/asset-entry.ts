import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import type { AssetType, Quality } from '@/proto-enums';
import type { AssetCfg } from './asset-tables';

/** An amount of an asset, for example a gain or a cost. */
export interface AssetEntry {
  type: AssetType;
  /** Not set for gold, experience and similar types. */
  cfgId?: number;
  /** Negative for a cost. */
  count?: number;
  /** The chance of a possible gain, from 0 to 1. Not set for a guaranteed gain. */
  prob?: number;
  /** Only used for identified gear: each piece has its own quality. */
  quality?: Quality;
  /** The id of a single owned asset, such as a hero. */
  id?: string;
  /** The data of identified gear, which might belong to another player. */
  gear?: GearIdentifiedPb;
}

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
