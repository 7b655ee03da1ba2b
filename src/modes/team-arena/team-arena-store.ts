import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { LatestTracker } from '@/core/latest-tracker';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { hoursToMs } from '@/core/time-units';
import { listenPush } from '@/net/listen-push';
import type { RequestOptions } from '@/net/rsocket-client';
import { FeatureType, TeamState } from '@/proto-enums';
import { SeasonStore } from '../arena/season/season-store';
import {
  TeamArenaDataRequest,
  TeamArenaDataResponse,
  type TeamArenaPb,
  TeamArenaRecruitListRequest,
  TeamArenaRecruitListResponse,
  type TeamArenaRecruitPb,
  type TeamArenaSummaryPb,
  TeamArenaUpdateMessage,
} from './messages';
import { TEAM_SIZE, TeamArenaConfig } from './tables/team-arena-config';

export class TeamArenaStore extends SeasonStore {
  team: TeamArenaSummaryPb | null = null;
  /** Teams that the player can join. Only loaded for players without a team. */
  recruitTeams: readonly TeamArenaRecruitPb[] = [];
  private readonly recruitListLoader = new Replay<void>();
  private readonly recruitLoads = new LatestTracker();

  constructor() {
    super(FeatureType.teamArena);
    makeFieldsObservable(this, 'team', 'recruitTeams');
  }

  protected override onInitialize() {
    return [
      listenPush(TeamArenaUpdateMessage, ({ teamArena }) => {
        if (!teamArena) return;
        this.ignoreEarlierResponses();
        this.update(teamArena);
      }),
    ];
  }

  protected async load(options: RequestOptions) {
    this.update(
      (await this.sendRequest(TeamArenaDataRequest.create({}), TeamArenaDataResponse, options)).teamArena,
    );
  }

  protected override onDispose() {
    super.onDispose();
    this.team = null;
    this.resetRecruitList();
  }

  update(record?: TeamArenaPb | null) {
    if (!record) return;
    const { inTeam, seasonId } = this;
    runInAction(() => {
      this.team = record.team ?? null;
      this.setSeason({ ...record, score: this.team?.score, rank: this.team?.rank });
      // The list is outdated when the player has joined or left a team, and in a new season, which starts with new
      // teams.
      if (this.inTeam !== inTeam || this.seasonId !== seasonId) this.resetRecruitList();
    });
  }

  get inTeam() {
    return this.team !== null;
  }
  get battleReady() {
    return this.team?.status === TeamState.battleReady;
  }

  /** From this time on, the team can start to fight without being full. Null if it is full or has already started. */
  get recruitBattleEndAt() {
    if (!this.team || this.battleReady || (this.team.memberCount ?? 0) >= TEAM_SIZE) return null;
    return (this.team.createdAt ?? 0) + hoursToMs(resolve(TeamArenaConfig).cfg.recruitWaitHours);
  }
  get canStartRecruitBattle() {
    return this.recruitBattleEndAt !== null && ServerClock.now >= this.recruitBattleEndAt;
  }

  get recruitsLoaded() {
    return this.recruitListLoader.resolved;
  }

  /** Caches the response until the player joins or leaves a team, or a new season begins. */
  loadRecruitList() {
    return this.recruitListLoader.resolve(() => this.updateRecruitList());
  }

  async updateRecruitList() {
    const isLatest = this.recruitLoads.begin();
    const { teams } = await this.sendRequest(
      TeamArenaRecruitListRequest.create({}),
      TeamArenaRecruitListResponse,
    );
    if (isLatest()) runInAction(() => (this.recruitTeams = teams ?? []));
  }

  resetRecruitList() {
    this.recruitLoads.ignorePending();
    this.recruitListLoader.reset();
    runInAction(() => (this.recruitTeams = []));
  }
}

export const teamArenaStore = registerStore('teamArenaStore', new TeamArenaStore());
