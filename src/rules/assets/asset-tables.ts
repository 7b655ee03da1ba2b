/*
 * Keeps one lookup table per asset type, so that code for assets in general can read icons, names
 * and worth without importing each feature. A table must be registered before `assetTable` is
 * called for its type.
 */
import type { ReactNode } from 'react';
import type { Translator } from '@/i18n-shared';
import { AssetType, type Quality } from '@/proto-enums';

export interface AssetCfg {
  icon: string;
  quality: Quality;
}

interface AssetTable {
  tryCfg(cfgId: number): AssetCfg | null;
  getName(t: Translator, cfgId: number): string;
  getDesc?(t: Translator, cfgId: number): ReactNode;
  /** The value of one unit in diamonds. */
  getWorth(cfgId: number): number;
}

const tables = new Map<AssetType, AssetTable>();

/**
 * Registering a type again replaces its earlier table.
 */
export const registerAssetTable = (type: AssetType, table: AssetTable) => void tables.set(type, table);

/**
 * Gives undefined for a type without a table, where `assetTable` throws.
 */
export const tryAssetTable = (type: AssetType) => tables.get(type);

export function assetTable(type: AssetType): AssetTable {
  const table = tables.get(type);
  if (!table) throw new Error(`The table of ${AssetType[type]} is not loaded`);
  return table;
}

/**
 * Decides whether `cfgId` means anything for a type. The element type includes null and undefined
 * so that `hasCfgId` can take a missing type and return false.
 */
const TYPES_WITH_CFG_ID: ReadonlySet<AssetType | null | undefined> = new Set([
  AssetType.gear,
  AssetType.identifiedGear,
  AssetType.hero,
  AssetType.item,
  AssetType.trinket,
  AssetType.mount,
]);

export const hasCfgId = (type?: AssetType | null) => TYPES_WITH_CFG_ID.has(type);
