import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { SummonType } from '@/proto-enums';
import { SummonDataRequest, SummonDataResponse, type SummonPb } from './messages';
import { SummonTypeConfig } from './tables/summon-type-config';

export class SummonStore extends FeatureModule {
  freeBasicAt = 0;
  freePremiumAt = 0;

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'freeBasicAt', 'freePremiumAt');
  }

  get attention() {
    return this.isFreeAvailable(SummonType.basic) || this.isFreeAvailable(SummonType.premium);
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(SummonDataRequest.create({}), SummonDataResponse)).summon);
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

  /** Returns when the player last used the free summon. */
  getFreeAt(type: SummonType) {
    if (type === SummonType.basic) return this.freeBasicAt;
    return type === SummonType.premium ? this.freePremiumAt : 0;
  }

  /** In device time. Returns 0 for types that are never free. */
  nextFreeAt(type: SummonType) {
    const { freeCd } = resolve(SummonTypeConfig).cfg(type);
    return freeCd && ServerClock.toDeviceTime(this.getFreeAt(type) + freeCd);
  }

  isFreeAvailable(type: SummonType) {
    const freeAt = this.nextFreeAt(type);
    // Don't use `synced` here. It is false during a reload, so the player would pay for a summon that is free.
    return this.loaded && freeAt !== 0 && ServerClock.now >= freeAt;
  }
}

export const summonStore = registerStore('summonStore', new SummonStore());
