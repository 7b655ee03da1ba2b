import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { MINUTE_MS } from '@/core/time-units';
import { ignoring } from '@/net/ignoring';
import type { RequestOptions } from '@/net/rsocket-client';
import { vipStore } from '@/player/vip/vip-store';
import { ErrorCode, type FeatureType, PrivilegeType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { arenaTerms } from '../../arena-terms';

const FRESH_MS = 4 * MINUTE_MS;

/** What both arenas tell of the player's season. */
export interface SeasonRecord {
  seasonId?: number | null;
  rank?: number | null;
  score?: number | null;
  dailyTimes?: number | null;
  seasonTimes?: number | null;
  questClaimed?: readonly number[] | null;
}

/** Where the player stands in the season of an arena. */
export abstract class SeasonStore extends FeatureModule {
  /** 0: not joined. */
  seasonId = 0;
  /** 0: none yet. */
  rank = 0;
  score = 0;
  /** Challenges today, and in the whole season. */
  dailyTimes = 0;
  seasonTimes = 0;
  /** Ids of the milestones whose reward was taken. */
  questClaimed: readonly number[] = [];
  /** When the server last told all this; 0: not yet. */
  updatedAt = 0;

  constructor(feature: FeatureType) {
    super({ eager: true, enabled: featureUnlockChecker(feature), optional: true });
    observed(this, 'seasonId', 'rank', 'score', 'dailyTimes', 'seasonTimes', 'questClaimed', 'updatedAt');
  }

  /** Asks for the season as it is now and takes it. */
  protected abstract load(options: RequestOptions): Promise<void>;

  protected override onFetchData() {
    return this.load({ errorHandler: ignoring(ErrorCode.LEVEL_BELOW_REQUIREMENT) });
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
      // Notices and refreshes bring the season too.
      this.loaded = updatedAt > 0;
    });
  }

  addQuestClaimed(id: number) {
    if (!this.questClaimed.includes(id)) runInAction(() => (this.questClaimed = [...this.questClaimed, id]));
  }

  /** Others fight too, so what is shown gets old. */
  protected get isStale() {
    return this.updatedAt + FRESH_MS < Date.now();
  }

  /** For screens that stay open. It runs by itself, so a failure is no news to the player. */
  async checkAndRefresh() {
    if (this.isEnabled && !this.loading && this.isStale)
      await this.fetch(() => this.load({ errorHandler: null }));
  }

  get dailyFreeTimes() {
    return vipStore.calcValue(PrivilegeType.arenaFreeTimes, arenaTerms().dailyFreeTimes);
  }
  get freeTimesLeft() {
    return Math.max(this.dailyFreeTimes - this.dailyTimes, 0);
  }
}
