import { registerStore } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { WheelShopDataRequest, WheelShopDataResponse } from './messages';

/** Players pay with wheel points, which they get for spins of the basic wheel. */
export const wheelShopStore = registerStore(
  'wheelShopStore',
  new ShopStore(WheelShopDataRequest, WheelShopDataResponse),
);
