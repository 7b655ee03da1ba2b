import { registerTier } from '@/core/store-tiers';
import { DailyShopDataRequest, DailyShopDataResponse } from './messages';
import { ShopStore } from './shop-store';

export const dailyShopStore = registerTier(
  'dailyShopStore',
  new ShopStore(DailyShopDataRequest, DailyShopDataResponse),
);
