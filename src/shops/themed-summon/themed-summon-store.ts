import { runInAction } from 'mobx';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { assignFields } from '@/core/assign-fields';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { SECOND_MS } from '@/core/time-units';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { SummonType } from '@/proto-enums';
import { SummonService } from '../summon/summon-service';
import { SummonThemedDataRequest, SummonThemedDataResponse, SummonThemedPb } from './messages';
import { ThemedSummonConfig, themedSeasonId } from './themed-summon-config';

/** Number of votes by hero id. Heroes without votes can be missing. */
type Votes = Readonly<Record<string, number>>;

const VOTES_CACHE_MS = 5000;
const createVotesCache = () => new Replay().setDuration(VOTES_CACHE_MS);

/**
 * Claims stop this long before the end of a season. A claim that reaches the server after the end would give the player
 * the hero of the next season.
 */
const LAST_CLAIM_MS = 3 * SECOND_MS;

const FIELDS = Object.keys(SummonThemedPb.fields) as (keyof SummonThemedPb & keyof ThemedSummonStore)[];

export class ThemedSummonStore extends FeatureModule {
  seasonId = 0;
  /** Id of the five-star version of the season's hero. */
  heroId: number | null = null;
  /** These three fields count the summons that the player has made, by type. Summons give season points. */
  summonDiamond = 0;
  summonPremium = 0;
  summonSeer = 0;
  freeVote = 0;
  costVote = 0;
  freeVotedAt = 0;
  claimed: readonly number[] = [];
  votes: Votes = {};
  /** The season in which the data was last loaded, calculated from the time. `seasonId` is from the server. */
  private loadedSeason = 0;
  private votesReplay = createVotesCache();
  private readonly emptySeason: object;

  constructor() {
    super({ eager: true });
    this.emptySeason = Object.fromEntries(FIELDS.map((name) => [name, this[name]]));
    makeFieldsObservable(this, ...FIELDS, 'votes', 'loadedSeason');
  }

  get score() {
    const { scoreDiamond, scorePremium, scoreSeer } = resolve(ThemedSummonConfig).cfg;
    return (
      this.summonDiamond * scoreDiamond + this.summonPremium * scorePremium + this.summonSeer * scoreSeer
    );
  }

  get heroCfg() {
    return resolve(HeroConfigService).tryCfg(this.heroId);
  }

  get stages() {
    return resolve(ThemedSummonConfig).cfg.stages.get(this.heroCfg?.worth ?? 0) ?? [];
  }

  /** Null from shortly before the end of a season until the next one has loaded. Players can't claim rewards then. */
  get claimableSeason() {
    const season = themedSeasonId(ServerClock.toServerTime(ServerClock.now + LAST_CLAIM_MS));
    return season === this.loadedSeason ? season : null;
  }

  get isFreeVoteUsed() {
    return this.freeVotedAt >= Calendar.startOfDay(ServerClock.toServerTime(ServerClock.now));
  }

  get hasClaimableStage() {
    return this.stages.some(({ id, score }) => this.score >= score && !this.isClaimed(id));
  }

  /**
   * Players can save their points for the next season by not claiming any reward. So a red dot appears only after the
   * first claim.
   */
  get attention() {
    return (
      this.loaded &&
      !attentionService.isIgnored(attentionKeys.summonThemed) &&
      this.claimed.length > 0 &&
      this.hasClaimableStage
    );
  }

  protected override async onFetchData() {
    const loadedSeason = themedSeasonId(ServerClock.toServerTime(Date.now()));
    const { data } = await this.sendRequest(SummonThemedDataRequest.create({}), SummonThemedDataResponse);
    runInAction(() => {
      this.loadedSeason = loadedSeason;
      this.update(data);
    });
  }

  protected override onDispose() {
    Object.assign(this, this.emptySeason, { votes: {} });
    this.votesReplay = createVotesCache();
  }

  update(season?: SummonThemedPb | null) {
    if (!season) return;
    runInAction(() => {
      Object.assign(this, this.emptySeason);
      assignFields(this, season);
    });
  }

  updateVotes(votes?: Votes | null, free = false) {
    runInAction(() => {
      if (free) this.freeVotedAt = ServerClock.toServerTime(Date.now());
      this.votes = votes ?? {};
    });
  }

  isClaimed(id: number) {
    return this.claimed.includes(id);
  }

  addClaimed(id: number) {
    if (!this.isClaimed(id)) runInAction(() => (this.claimed = [...this.claimed, id]));
  }

  countDiamondSummon() {
    runInAction(() => this.summonDiamond++);
  }

  /** Adds the season points of a summon, because the response doesn't contain them. */
  updateBySummonType(type: SummonType) {
    const count = SummonType[type].endsWith('10') ? 10 : 1;
    runInAction(() => {
      if (type === SummonType.premium || type === SummonType.premium10) this.summonPremium += count;
      else if (type >= SummonType.seerUndead) this.summonSeer += count;
    });
  }

  fetchVotes() {
    return this.votesReplay.resolve(() => SummonService.themedVotes());
  }
}

export const themedSummonStore = registerStore('themedSummonStore', new ThemedSummonStore());
