import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { GeneralShopDataRequest, GeneralShopDataResponse, type GeneralShopPb } from './messages';
import { ShopStore } from './shop-store';
import { GeneralShopConfig } from './tables/general-shop';

/** Goods that change with every refresh. */
export class GeneralShopStore extends ShopStore {
  /** Free refreshes. */
  times = 0;
  /** Since when the next one is on its way. */
  regenAt: number | null = null;
  /** What is on offer. */
  cfgIds: readonly number[] = [];
  /** The server gives the refresh; by then the shop has to be asked for again. */
  private readonly regain = new RegainTimer(() => this.replay.reset());

  constructor() {
    super(GeneralShopDataRequest, GeneralShopDataResponse);
    observed(this, 'times', 'regenAt', 'cfgIds');
  }

  protected override onDispose() {
    super.onDispose();
    this.times = 0;
    this.cfgIds = [];
    this.setRegenAt(null);
  }

  override update(shop?: GeneralShopPb | null) {
    if (!shop) return;
    runInAction(() => {
      super.update(shop);
      this.times = shop.times ?? 0;
      this.cfgIds = shop.cfgIds ?? [];
      this.setRegenAt(shop.regenAt ?? null);
    });
  }

  setRegenAt(regenAt: number | null) {
    runInAction(() => (this.regenAt = regenAt));
    this.regain.start(regenAt, resolve(GeneralShopConfig).cfg.timesRegen);
  }
}

export const generalShopStore = registerStore('generalShopStore', new GeneralShopStore());
