/*
 * Creates the store of the hero shop from its request and response messages and registers it.
 */
import { registerStore } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { HeroShopDataRequest, HeroShopDataResponse } from '../messages';

export const heroShopStore = registerStore(
  'heroShopStore',
  new ShopStore(HeroShopDataRequest, HeroShopDataResponse),
);
