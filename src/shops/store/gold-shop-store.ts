import { resolve } from '@/core/container';
import { registerTier } from '@/core/store-tiers';
import { GoldShopDataRequest, GoldShopDataResponse } from './messages';
import { ShopStore } from './shop-store';
import { GoldShopConfig } from './tables/gold-shop';

/** Gold and hero experience for diamonds, and some for nothing. */
export class GoldShopStore extends ShopStore {
  constructor() {
    super(GoldShopDataRequest, GoldShopDataResponse, true);
  }

  /** Free gold is to be had. */
  get attention() {
    const { id, limit } = resolve(GoldShopConfig).first;
    return this.loaded && this.getCount(id) < limit;
  }
}

export const goldShopStore = registerTier('goldShopStore', new GoldShopStore());
