import { ShopType } from '@/proto-enums';
import { enterTier } from '@/shell/store-tiers';
import { enterShop } from './shop-registry';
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
enterShop(ShopType.daily, {
  buy: (cfgId, count) => ShopService.buyDaily(cfgId, count),
  getCount: (cfgId) => dailyShopStore.getCount(cfgId),
  stores: [dailyShopStore],
});
