import { enterFeatureAttention } from '@/player/attention-service';
import { FeatureType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { enterTier } from '@/shell/store-tiers';
import { ShopService } from './shop-service';
import { ShopStore } from './shop-store';
import { GoldShopConfig } from './tables/gold-shop';

/** Gold and hero experience for diamonds, and some for nothing. */
export class GoldShopStore extends ShopStore {
  constructor() {
    super('gold', true);
  }

  protected fetch() {
    return ShopService.fetchCoin();
  }

  /** Free gold is to be had. */
  get attention() {
    const { id, limit } = resolve(GoldShopConfig).first;
    return this.synced && this.getCount(id) < limit;
  }
}

export const goldShopStore = enterTier('goldShopStore', new GoldShopStore());
enterFeatureAttention(FeatureType.store, () => goldShopStore.attention);
