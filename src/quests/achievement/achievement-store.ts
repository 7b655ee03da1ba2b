/*
 * Holds the player's achievement points and one AchievementChain for each chain of the config
 * table. Initialization builds the chains from their first steps. Fetched data and claim responses
 * then both go through update(), which sets the claimed ids, and the getters derive the attention
 * mark and the display order from the status of the chains. The chains must exist before update()
 * runs, because it never creates one.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { ClaimStatus, FeatureType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { AchievementChain } from './achievement-chain';
import { AchievementDataRequest, AchievementDataResponse, type AchievementPb } from './messages';
import { splitAchievementId } from './tables/achievement-chains';
import { AchievementConfig } from './tables/achievement-config';

export class AchievementStore extends FeatureModule {
  /** The player's achievement points. */
  count = 0;
  records: readonly AchievementChain[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.achievement) });
    makeFieldsObservable(this, 'count', 'records');
  }

  protected override onInitialize() {
    const chains = resolve(AchievementConfig).firstSteps.map((step) => new AchievementChain(step));
    runInAction(() => (this.records = chains));
    return [];
  }

  protected override async onFetchData() {
    this.update(
      (await this.sendRequest(AchievementDataRequest.create({}), AchievementDataResponse)).achievement,
    );
  }

  protected override onDispose() {
    this.count = 0;
    this.records = [];
  }

  /**
   * Requires loaded data, because before that no chain knows its claims and a step that was
   * claimed long ago could look claimable.
   */
  get attention() {
    return (
      this.isEnabled && this.loaded && this.records.some(({ status }) => status === ClaimStatus.claimable)
    );
  }

  get sorted() {
    return ClaimStatusRules.sortByStatus(this.records);
  }

  /**
   * Without a record nothing changes. Each id replaces the previous one of its chain, so the last
   * one in the list counts: 102_401 followed by 102_402 leaves 102_402. Chains without an id in
   * the list keep their state.
   */
  update(record?: AchievementPb | null) {
    if (!record) return;
    runInAction(() => {
      this.count = record.count ?? 0;
      for (const id of record.claimed ?? []) {
        // Ignore steps that this client version doesn't know.
        if (resolve(AchievementConfig).contains(id))
          this.records.find(({ chainId }) => chainId === splitAchievementId(id).chainId)?.update(id);
      }
    });
  }
}

export const achievementStore = registerStore('achievementStore', new AchievementStore());
