import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { MINUTE_MS } from '@/core/time-units';
import { ignoreError } from '@/net/ignore-error';
import type { RequestOptions } from '@/net/rsocket-client';
import { vipStore } from '@/player/vip/vip-store';
import { ErrorCode, type FeatureType, PrivilegeType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { sharedArenaSettings } from '../../shared-arena-settings';

const FRESH_MS = 4 * MINUTE_MS;

/** The season fields that both arenas have in common. */
interface SeasonRecord {
  seasonId?: number | null;
  rank?: number | null;
  score?: number | null;
  dailyTimes?: number | null;
  seasonTimes?: number | null;
  questClaimed?: readonly number[] | null;
}

/** The player's season in the arena or the team arena. */
export abstract class SeasonStore extends FeatureModule {
  /** 0 if the player hasn't joined. */
  seasonId = 0;
  /** 0 if the player has no rank yet. */
  rank = 0;
  score = 0;
  /** How many challenges the player has made today. `seasonTimes` counts those of the whole season. */
  dailyTimes = 0;
  seasonTimes = 0;
  /** Ids of the claimed milestones. */
  questClaimed: readonly number[] = [];
  updatedAt = 0;

  constructor(feature: FeatureType) {
    super({ eager: true, enabled: featureUnlockChecker(feature), optional: true });
    makeFieldsObservable(
      this,
      'seasonId',
      'rank',
      'score',
      'dailyTimes',
      'seasonTimes',
      'questClaimed',
      'updatedAt',
    );
  }

  protected abstract load(options: RequestOptions): Promise<void>;

  protected override onFetchData() {
    return this.load({ errorHandler: ignoreError(ErrorCode.LEVEL_BELOW_REQUIREMENT) });
  }

  protected override onDispose() {
    this.setSeason({}, 0);
  }

  protected setSeason(record: SeasonRecord, updatedAt = Date.now()) {
    runInAction(() => {
      this.seasonId = record.seasonId ?? 0;
      this.rank = record.rank ?? 0;
      this.score = record.score ?? 0;
      this.dailyTimes = record.dailyTimes ?? 0;
      this.seasonTimes = record.seasonTimes ?? 0;
      this.questClaimed = record.questClaimed ?? [];
      this.updatedAt = updatedAt;
      // `updatedAt` is only 0 if `onDispose` has reset the data.
      this.loaded = updatedAt > 0;
    });
  }

  addQuestClaimed(id: number) {
    if (!this.questClaimed.includes(id)) runInAction(() => (this.questClaimed = [...this.questClaimed, id]));
  }

  /** Other players' fights change the ranking, so the data is outdated after a few minutes. */
  protected get isStale() {
    return this.updatedAt + FRESH_MS < Date.now();
  }

  /** Runs regularly while a page is open. The player didn't start the request, so errors aren't shown. */
  async checkAndRefresh() {
    if (this.isEnabled && !this.loading && this.isStale)
      await this.fetch(() => this.load({ errorHandler: null }));
  }

  get dailyFreeTimes() {
    return vipStore.calcValue(PrivilegeType.arenaFreeTimes, sharedArenaSettings().dailyFreeTimes);
  }
  get freeTimesLeft() {
    return Math.max(this.dailyFreeTimes - this.dailyTimes, 0);
  }
}
