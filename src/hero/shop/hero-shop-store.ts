import { HeroService } from '@/hero/hero-service';
import { ShopType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { enterTier } from '@/shell/store-tiers';
import { enterShop } from '@/shops/store/shop-registry';
import { ShopStore } from '@/shops/store/shop-store';
import { HeroBagConfig } from '../tables/hero-bag-config';

export class HeroShopStore extends ShopStore {
  constructor() {
    super('hero');
  }

  protected fetch() {
    return HeroService.storeFetch();
  }
}

export const heroShopStore = enterTier('heroShopStore', new HeroShopStore());
enterShop(ShopType.hero, {
  buy: (cfgId, count) => HeroService.shopBuy(cfgId, count),
  getCount: (cfgId) => heroShopStore.getCount(cfgId),
  stores: [heroShopStore],
  refresh: {
    cost: () => resolve(HeroBagConfig).cfg.shopRefreshCost,
    run: () => HeroService.shopRefresh(),
  },
});
