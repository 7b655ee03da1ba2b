import { ShopType } from '@/proto-enums';
import { registerTier } from '@/core/store-tiers';
import { registerShop } from './shop-registry';
import { DailyShopDataRequest, DailyShopDataResponse } from './messages';
import { ShopService } from './shop-service';
import { ShopStore } from './shop-store';

export const dailyShopStore = registerTier(
  'dailyShopStore',
  new ShopStore(DailyShopDataRequest, DailyShopDataResponse),
);
registerShop(ShopType.daily, {
  buy: (cfgId, count) => ShopService.buyDaily(cfgId, count),
  getCount: (cfgId) => dailyShopStore.getCount(cfgId),
  stores: [dailyShopStore],
});
