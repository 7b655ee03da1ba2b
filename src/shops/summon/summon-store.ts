import { runInAction } from 'mobx';
import { FeatureType, ShopType, SummonType } from '@/proto-enums';
import { registerFeatureAttention } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { registerGuideFacts } from '@/shell/guide/guide-facts';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { registerTier } from '@/core/store-tiers';
import { registerShop } from '../store/shop-registry';
import type { SummonPb } from './messages';
import { SummonService } from './summon-service';
import { SummonTypeConfig } from './tables/summon-type-config';

/** When the player last summoned for free. */
export class SummonStore extends FeatureModule {
  freeBasicAt = 0;
  freePremiumAt = 0;

  constructor() {
    super({ eager: true });
    observed(this, 'freeBasicAt', 'freePremiumAt');
  }

  get attention() {
    return this.isFreeAvailable(SummonType.basic) || this.isFreeAvailable(SummonType.premium);
  }

  protected override async onFetchData(force: boolean) {
    // A reload that fails is reported, and what is known stays.
    if (!(await SummonService.data()) && !force) throw new Error('Failed to fetch summon data');
  }

  protected override onDispose() {
    this.freeBasicAt = this.freePremiumAt = 0;
  }

  update(summon?: SummonPb | null) {
    if (!summon) return;
    runInAction(() => {
      this.freeBasicAt = summon.freeBasicAt ?? 0;
      this.freePremiumAt = summon.freePremiumAt ?? 0;
    });
  }

  getFreeAt(type: SummonType) {
    if (type === SummonType.basic) return this.freeBasicAt;
    return type === SummonType.premium ? this.freePremiumAt : 0;
  }

  /** When the next free summon of a type comes; 0 for types that are never free. */
  nextFreeAt(type: SummonType) {
    const { freeCd } = resolve(SummonTypeConfig).cfg(type);
    return freeCd && this.getFreeAt(type) + freeCd;
  }

  isFreeAvailable(type: SummonType) {
    const freeAt = this.nextFreeAt(type);
    return this.synced && freeAt > 0 && ServerClock.now >= freeAt;
  }
}

export const summonStore = registerTier('summonStore', new SummonStore());
registerFeatureAttention(FeatureType.summonHero, () => summonStore.attention);
registerShop(ShopType.summon, { buy: (cfgId, count) => SummonService.buy(cfgId, count) });
registerGuideFacts({
  freeSummons: () =>
    summonStore.synced
      ? {
          basic: summonStore.isFreeAvailable(SummonType.basic),
          premium: summonStore.isFreeAvailable(SummonType.premium),
        }
      : null,
});
