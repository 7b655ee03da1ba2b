import { ShopType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { enterTier } from '@/shell/store-tiers';
import { enterShop } from '@/shops/store/shop-registry';
import { ShopStore } from '@/shops/store/shop-store';
import { WheelShopConfig } from './tables/wheel-config';
import { WheelService } from './wheel-service';

/** Sells for the points that spins of the basic wheel bring. */
export class WheelShopStore extends ShopStore {
  constructor() {
    super('wheel');
  }

  protected fetch() {
    return WheelService.storeFetch();
  }
}

export const wheelShopStore = enterTier('wheelShopStore', new WheelShopStore());
enterShop(ShopType.wheel, {
  buy: (cfgId, count) => WheelService.shopBuy(cfgId, count),
  getCount: (cfgId) => wheelShopStore.getCount(cfgId),
  stores: [wheelShopStore],
  refresh: {
    cost: () => resolve(WheelShopConfig).cfg.shopRefreshCost,
    run: () => WheelService.shopRefresh(),
  },
});
