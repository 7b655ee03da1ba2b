/*
 * Computes all mount configurations from their ids instead of listing them. `createKeys` fixes the
 * valid ids, and `createConfig` derives speed and price from the id, then quality and attributes
 * from the speed.
 */
import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type AttrDelta, moveSpeedFlat } from '@/hero/attributes/attr-delta';
import { AssetType, Quality } from '@/proto-enums';
import { type AssetCfg } from '@/rules/assets/asset-tables';
import { AssetTypeConfigService } from '@/rules/assets/asset-type-table';

const FIRST_ID = 10_001;
const COUNT = 30;
const TOP_SPEED = 500;

/**
 * Must stay in descending order, because `find` takes the first limit that the speed reaches. The
 * last entry, 0, guarantees a match.
 */
const QUALITIES_BY_MIN_SPEED: readonly (readonly [minSpeed: number, quality: Quality])[] = [
  [500, Quality.artifact],
  [440, Quality.legendary],
  [370, Quality.epic],
  [280, Quality.rare],
  [180, Quality.uncommon],
  [0, Quality.common],
];

export interface MountCfg extends AssetCfg {
  id: number;
  speed: number;
  attrs: readonly AttrDelta[];
  /** Selling price in gold. */
  price: number;
  /** Value in diamonds. */
  worth: number;
}

/** Mounts make the character faster on the map. */
export class MountConfig extends ConfigTable<number, MountCfg> {
  protected createKeys() {
    return Array.from({ length: COUNT }, (_, index) => FIRST_ID + index);
  }

  protected createConfig(id: number): MountCfg {
    if (!this.contains(id)) throw new Error(`No mount has the id ${id}`);
    // Each id adds 15: 10015 gives 80 + 15 * 14 = 290. Id 10030 would reach 515 and is cut to 500.
    const speed = Math.min(TOP_SPEED, 80 + 15 * (id - FIRST_ID));
    // The price doubles every two ids: 10014 gives 10,000 * 2 ** 7 = 1,280,000.
    const price = Math.round(10_000 * 2 ** ((id % 1000) / 2));
    return {
      id,
      speed,
      icon: `mount-${id}`,
      quality: QUALITIES_BY_MIN_SPEED.find(([minSpeed]) => speed >= minSpeed)![1],
      attrs: [moveSpeedFlat(speed)],
      price,
      worth: price * resolve(AssetTypeConfigService).cfg(AssetType.gold).worth,
    };
  }
}
