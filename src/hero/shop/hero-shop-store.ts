import { registerTier } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { HeroShopDataRequest, HeroShopDataResponse } from '../messages';

export const heroShopStore = registerTier(
  'heroShopStore',
  new ShopStore(HeroShopDataRequest, HeroShopDataResponse),
);
