import { runInAction } from 'mobx';
import { HeroService } from '@/hero/hero-service';
import type { HeroShopPb } from '@/hero/messages';
import { FeatureModule } from '@/shell/feature-module';
import { observed } from '@/shell/observed';
import { enterTier } from '@/shell/store-tiers';

/** What the player has bought in the hero shop since it last filled its shelves. */
export class HeroShopStore extends FeatureModule {
  resetAt: number | null = null;
  /** By goods id. */
  counts: Readonly<Record<string, number>> = {};

  constructor() {
    super({ eager: false });
    observed(this, 'resetAt', 'counts');
  }

  protected override async onFetchData() {
    await HeroService.storeFetch();
  }

  protected override onDispose() {
    this.resetAt = null;
    this.counts = {};
  }

  getCount(cfgId: number) {
    return this.counts[cfgId] ?? 0;
  }

  update(shop?: HeroShopPb | null) {
    if (!shop) return;
    runInAction(() => {
      this.counts = shop.counts ?? {};
      this.resetAt = shop.resetAt ?? null;
    });
  }
}

export const heroShopStore = enterTier('heroShopStore', new HeroShopStore());
