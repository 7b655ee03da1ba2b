import { ShopType } from '@/proto-enums';
import { resolve } from '@/core/container';
import { registerTier } from '@/core/store-tiers';
import { registerShop } from '@/shops/store/shop-registry';
import { ShopStore } from '@/shops/store/shop-store';
import { WheelShopDataRequest, WheelShopDataResponse } from './messages';
import { WheelShopConfig } from './tables/wheel-config';
import { WheelService } from './wheel-service';

/** Sells for the points that spins of the basic wheel bring. */
export const wheelShopStore = registerTier(
  'wheelShopStore',
  new ShopStore(WheelShopDataRequest, WheelShopDataResponse),
);
registerShop(ShopType.wheel, {
  buy: (cfgId, count) => WheelService.shopBuy(cfgId, count),
  getCount: (cfgId) => wheelShopStore.getCount(cfgId),
  stores: [wheelShopStore],
  refresh: {
    cost: () => resolve(WheelShopConfig).cfg.shopRefreshCost,
    run: () => WheelService.shopRefresh(),
  },
});
