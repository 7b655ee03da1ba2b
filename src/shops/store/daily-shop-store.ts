import { enterTier } from '@/shell/store-tiers';
import { ShopService } from './shop-service';
import { ShopStore } from './shop-store';

export class DailyShopStore extends ShopStore {
  constructor() {
    super('daily');
  }

  protected fetch() {
    return ShopService.fetchDaily();
  }
}

export const dailyShopStore = enterTier('dailyShopStore', new DailyShopStore());
