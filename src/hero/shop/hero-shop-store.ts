import { HeroService } from '@/hero/hero-service';
import { enterTier } from '@/shell/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';

export class HeroShopStore extends ShopStore {
  constructor() {
    super('hero');
  }

  protected fetch() {
    return HeroService.storeFetch();
  }
}

export const heroShopStore = enterTier('heroShopStore', new HeroShopStore());
