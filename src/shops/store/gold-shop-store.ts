import { resolve } from '@/core/container';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { GoldShopDataRequest, GoldShopDataResponse, type GoldShopPb } from './messages';
import { ShopStore } from './shop-store';
import { GeneralShopConfig } from './tables/general-shop';
import { GoldShopConfig } from './tables/gold-shop';

/** Sells gold and hero experience for diamonds. */
export class GoldShopStore extends ShopStore {
  /** Reloads the shop when its purchase limits are reset. */
  private readonly refill = new RegainTimer(() => this.reload());

  constructor() {
    super(GoldShopDataRequest, GoldShopDataResponse, true);
  }

  protected override onDispose() {
    super.onDispose();
    this.refill.start(null, 0);
  }

  override update(shop?: GoldShopPb | null) {
    super.update(shop);
    this.refill.start(this.resetAt, resolve(GeneralShopConfig).cfg.goldShopReset);
  }

  /** Whether the free offer is available. */
  get attention() {
    const { id, limit } = resolve(GoldShopConfig).first;
    return this.loaded && this.getCount(id) < limit;
  }
}

export const goldShopStore = registerStore('goldShopStore', new GoldShopStore());
