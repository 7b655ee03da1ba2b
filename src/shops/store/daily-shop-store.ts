import { registerStore } from '@/core/store-tiers';
import { DailyShopDataRequest, DailyShopDataResponse } from './messages';
import { ShopStore } from './shop-store';

export const dailyShopStore = registerStore(
  'dailyShopStore',
  new ShopStore(DailyShopDataRequest, DailyShopDataResponse),
);
