import { registerStore } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { WheelShopDataRequest, WheelShopDataResponse } from './messages';

/** Sells for the points that spins of the basic wheel bring. */
export const wheelShopStore = registerStore(
  'wheelShopStore',
  new ShopStore(WheelShopDataRequest, WheelShopDataResponse),
);
