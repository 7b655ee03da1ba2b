import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { GeneralShopDataRequest, GeneralShopDataResponse, type GeneralShopPb } from './messages';
import { ShopStore } from './shop-store';
import { GeneralShopConfig } from './tables/general-shop';

/** A shop in which each refresh replaces the goods. */
export class GeneralShopStore extends ShopStore {
  /** The number of free refreshes that the player has left. */
  times = 0;
  /** When the wait for another free refresh began. Null if the player has the maximum number of free refreshes. */
  regenAt: number | null = null;
  cfgIds: readonly number[] = [];
  /** Marks the data as outdated when the player gets another free refresh. */
  private readonly regenTimer = new RegainTimer(() => this.replay.reset());

  constructor() {
    super(GeneralShopDataRequest, GeneralShopDataResponse);
    makeFieldsObservable(this, 'times', 'regenAt', 'cfgIds');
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
    this.regenTimer.start(regenAt, resolve(GeneralShopConfig).cfg.timesRegen);
  }
}

export const generalShopStore = registerStore('generalShopStore', new GeneralShopStore());
