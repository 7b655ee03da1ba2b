import { HeroService } from '../hero-service';
import { ShopType } from '@/proto-enums';
import { resolve } from '@/core/container';
import { registerTier } from '@/core/store-tiers';
import { registerShop } from '@/shops/store/shop-registry';
import { ShopStore } from '@/shops/store/shop-store';
import { HeroShopDataRequest, HeroShopDataResponse } from '../messages';
import { HeroBagConfig } from '../tables/hero-bag-config';

export const heroShopStore = registerTier(
  'heroShopStore',
  new ShopStore(HeroShopDataRequest, HeroShopDataResponse),
);
registerShop(ShopType.hero, {
  buy: (cfgId, count) => HeroService.shopBuy(cfgId, count),
  getCount: (cfgId) => heroShopStore.getCount(cfgId),
  stores: [heroShopStore],
  refresh: {
    cost: () => resolve(HeroBagConfig).cfg.shopRefreshCost,
    run: () => HeroService.shopRefresh(),
  },
});
