/*
 * Builds `AssetView` objects straight from a configuration, without an `AssetEntry` or a
 * translator. `viewOf` takes the type first and returns a function for that type, which the
 * exports below reuse.
 */
import { AssetType, type Quality } from '@/proto-enums';
import type { AssetView } from './asset-entry';
import type { AssetCfg } from './asset-tables';

/** Creates the data for an `AssetIcon`. The name stays empty, because the icon looks it up. */
const viewOf =
  (type: AssetType) =>
  <C extends AssetCfg>(cfg: C, count = 0): AssetView => ({
    type,
    cfg,
    icon: cfg.icon,
    quality: cfg.quality,
    name: '',
    count,
  });

export const gearAssetView = viewOf(AssetType.gear);
export const heroAssetView = viewOf(AssetType.hero);
export const itemAssetView = viewOf(AssetType.item);
export const mountAssetView = viewOf(AssetType.mount);
export const trinketAssetView = viewOf(AssetType.trinket);
/**
 * For configurations that carry their own type, such as the rows of `AssetTypeConfigService`.
 */
export const cfgAssetView = (cfg: AssetCfg & { type: AssetType }, count?: number) =>
  viewOf(cfg.type)(cfg, count);

/**
 * The quality and id must follow the spread, because `viewOf` fills in the quality of the
 * configuration. That quality remains the default if the caller passes none.
 */
export const identifiedGearAssetView = (
  cfg: AssetCfg,
  { count, quality = cfg.quality, id }: { count?: number; quality?: Quality; id?: string } = {},
): AssetView => ({ ...viewOf(AssetType.identifiedGear)(cfg, count), quality, id });
