import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';

interface ShopRecord {
  counts?: Readonly<Record<string, number>> | null;
  resetAt?: number | null;
}

/** What the player has bought in a shop since it last filled its shelves. */
export abstract class ShopStore extends FeatureModule {
  resetAt: number | null = null;
  /** By goods id. */
  counts: Readonly<Record<string, number>> = {};

  constructor(
    private readonly shop: string,
    eager = false,
  ) {
    super({ eager });
    observed(this, 'resetAt', 'counts');
  }

  /** Answers whether it succeeded. */
  protected abstract fetch(): Promise<boolean>;

  /** What failed is asked for again. */
  protected override async onFetchData() {
    if (!(await this.fetch())) throw new Error(`Failed to fetch ${this.shop} store data`);
  }

  protected override onDispose() {
    this.resetAt = null;
    this.counts = {};
  }

  getCount(cfgId: number) {
    return this.counts[cfgId] ?? 0;
  }

  update(shop?: ShopRecord | null) {
    if (!shop) return;
    runInAction(() => {
      this.counts = shop.counts ?? {};
      this.resetAt = shop.resetAt ?? null;
    });
  }
}
