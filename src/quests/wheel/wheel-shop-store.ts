import { registerStore } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { WheelShopDataRequest, WheelShopDataResponse } from './messages';

/** The currency of this shop is wheel points. Players get them for spins of the basic wheel. */
export const wheelShopStore = registerStore(
  'wheelShopStore',
  new ShopStore(WheelShopDataRequest, WheelShopDataResponse),
);
