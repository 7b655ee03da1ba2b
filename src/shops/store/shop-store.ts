import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { RecordClass } from '@/net/record';

interface ShopRecord {
  counts?: Readonly<Record<string, number>> | null;
  resetAt?: number | null;
}

export class ShopStore extends FeatureModule {
  resetAt: number | null = null;
  /** Purchases since the last reset, by goods id. */
  counts: Readonly<Record<string, number>> = {};

  constructor(
    private readonly requestClass: RecordClass,
    private readonly responseClass: RecordClass<{ shop?: ShopRecord | null }>,
    eager = false,
  ) {
    super({ eager });
    makeFieldsObservable(this, 'resetAt', 'counts');
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(this.requestClass.create({}), this.responseClass)).shop);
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
