import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { ensureModulesInitialized, registerStore } from '@/core/store-tiers';
import { SECOND_MS } from '@/core/time-units';
import { FeatureType, type LeaderboardType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { LEADERBOARD_TYPES } from './leaderboard-types';
import { LeaderboardDataRequest, LeaderboardDataResponse, type LeaderboardRankPb } from './messages';

const FRESH_MS = 30 * SECOND_MS;

const newLoads = () =>
  new Map(LEADERBOARD_TYPES.map((type) => [type, new Replay<void>().setDuration(FRESH_MS)]));

export interface LeaderboardRank {
  /** Id of a player, guild or team, depending on the leaderboard. */
  id: string;
  /** Starts at 1. */
  rank: number;
  /** The value that is ranked, e.g. combat power. For guilds, it's their experience. */
  value: number;
}

const toRank = ({ id, rank, value }: LeaderboardRankPb): LeaderboardRank => ({
  id: id ?? '',
  rank: rank ?? 0,
  value: value ?? 0,
});

/** Contains the leaderboards that the player has opened. */
export class LeaderboardStore extends FeatureModule {
  /** Sorted by the server. */
  leaderboards: ReadonlyMap<LeaderboardType, readonly LeaderboardRank[]> = new Map();
  private loads = newLoads();

  constructor() {
    super({ eager: false, enabled: featureUnlockChecker(FeatureType.leaderBoard) });
    makeFieldsObservable(this, 'leaderboards');
  }

  protected override onDispose() {
    this.leaderboards = new Map();
    this.loads = newLoads();
  }

  find(type: LeaderboardType) {
    return this.leaderboards.get(type);
  }

  /** Loads a leaderboard unless it has loaded in the last 30 seconds. */
  async fetchData(type: LeaderboardType) {
    if (!(await ensureModulesInitialized())) throw new Error('The stores could not be initialized');
    await this.loads.get(type)!.resolve(async () => {
      const { loads } = this;
      const { ranks } = await this.sendRequest(
        LeaderboardDataRequest.create({ type }),
        LeaderboardDataResponse,
      );
      // The player might have signed out during the request.
      if (loads !== this.loads) return;
      const newRanks = (ranks ?? []).map(toRank);
      runInAction(() => (this.leaderboards = new Map([...this.leaderboards, [type, newRanks]])));
    });
  }
}

export const leaderboardStore = registerStore('leaderboardStore', new LeaderboardStore());
