import type { ReactNode } from 'react';
import type { Translator } from '@/i18n-shared';
import { AssetType, type Quality } from '@/proto-enums';

/** What every asset's row has. */
export interface AssetCfg {
  icon: string;
  quality: Quality;
}

/** How the rules read a kind of thing that has a table of its own. */
interface AssetTable {
  tryCfg(cfgId: number): AssetCfg | null;
  getName(t: Translator, cfgId: number): string;
  getDesc?(t: Translator, cfgId: number): ReactNode;
  /** Of one, in diamonds. */
  getWorth(cfgId: number): number;
}

const tables = new Map<AssetType, AssetTable>();

/** Each feature registers the tables of its things. */
export const registerAssetTable = (type: AssetType, table: AssetTable) => void tables.set(type, table);

export const tryAssetTable = (type: AssetType) => tables.get(type);

export function assetTable(type: AssetType): AssetTable {
  const table = tables.get(type);
  if (!table) throw new Error(`The table of ${AssetType[type]} is not loaded`);
  return table;
}

const THINGS: ReadonlySet<AssetType | null | undefined> = new Set([
  AssetType.gear,
  AssetType.identifiedGear,
  AssetType.hero,
  AssetType.item,
  AssetType.trinket,
  AssetType.mount,
]);

/** Things are named by their configuration id, amounts such as gold by their type alone. */
export const hasCfgId = (type?: AssetType | null) => THINGS.has(type);
