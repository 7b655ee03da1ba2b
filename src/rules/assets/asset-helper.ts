/*
 * Looks up the name, configuration, held amount and display data of an asset. The members mostly
 * branch on `hasCfgId`: types with a configuration id use the table registered for them, while the
 * others use `AssetTypeConfigService` or the texts of the type itself. Held amounts come from the
 * readers behind `heldCount`. Members call each other through `AssetHelper` instead of `this`, so
 * they also work when passed on as plain functions.
 */
import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { AssetType } from '@/proto-enums';
import type { AssetEntry, AssetView } from './asset-entry';
import { type AssetCfg, assetTable, hasCfgId, tryAssetTable } from './asset-tables';
import { AssetTypeConfigService } from './asset-type-table';
import { heldCount } from './held-counts';

const textsOf = (t: Translator, type: AssetType) => t.enum.assetType[type];

export const AssetHelper = {
  getName: (t: Translator, type: AssetType) => textsOf(t, type).name,
  desc: (t: Translator, type: AssetType) => textsOf(t, type).desc ?? '',

  // Unlike `tryAssetCfg`, this throws if the table of the type isn't registered, so check entries
  // from a newer server with `isKnown` first.
  getAssetName: (t: Translator, { type, cfgId }: AssetEntry) =>
    hasCfgId(type) ? assetTable(type).getName(t, cfgId!) : AssetHelper.getName(t, type),

  // A table that isn't registered and an id that its table doesn't know both give null.
  tryAssetCfg: ({ type, cfgId }: AssetEntry): AssetCfg | null =>
    hasCfgId(type)
      ? (tryAssetTable(type)?.tryCfg(cfgId!) ?? null)
      : resolve(AssetTypeConfigService).tryCfg(type),

  /** Whether this version of the game contains the asset. Newer servers can send others. */
  isKnown: (entry?: AssetEntry | null): entry is AssetEntry => !!entry && !!AssetHelper.tryAssetCfg(entry),

  getAssetCfg(entry: AssetEntry): AssetCfg {
    const cfg = AssetHelper.tryAssetCfg(entry);
    if (!cfg) throw new Error(`Unknown ${AssetType[entry.type]}: ${entry.cfgId}`);
    return cfg;
  },

  /** Keeps only what `getHoldCount` needs: the type and configuration id. */
  toHoldAsset(asset: AssetEntry | AssetType): AssetEntry {
    // Enum values are numbers at runtime, which tells a bare type from an entry.
    if (typeof asset === 'number') return { type: asset };
    const { type, cfgId } = asset;
    return hasCfgId(type) ? { type, cfgId } : { type };
  },

  getHoldCount: ({ type, cfgId }: AssetEntry): number =>
    hasCfgId(type) ? heldCount(type, cfgId) : AssetHelper.getAttrValue(type),

  /** Returns how much the player holds of an asset without an id, such as gold. */
  getAttrValue(type: AssetType): number {
    // `in` works on the values because a numeric enum also maps each number back to its name.
    if (hasCfgId(type) || !(type in AssetType)) throw new Error(`Unhandled asset attr type: ${type}`);
    return heldCount(type);
  },

  getAssetView(t: Translator, entry: AssetEntry): AssetView {
    const cfg = AssetHelper.getAssetCfg(entry);
    const { type, id, count = 0 } = entry;
    // Two pieces of identified gear with one `cfgId` can differ in quality, so the entry's own
    // quality comes first here.
    const quality = type === AssetType.identifiedGear ? (entry.quality ?? cfg.quality) : cfg.quality;
    return { type, cfg, icon: cfg.icon, quality, name: AssetHelper.getAssetName(t, entry), count, id };
  },
};
