import { ShopType } from '@/proto-enums';
import { registerTier } from '@/core/store-tiers';
import { registerShop } from './shop-registry';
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

export const dailyShopStore = registerTier('dailyShopStore', new DailyShopStore());
registerShop(ShopType.daily, {
  buy: (cfgId, count) => ShopService.buyDaily(cfgId, count),
  getCount: (cfgId) => dailyShopStore.getCount(cfgId),
  stores: [dailyShopStore],
});
