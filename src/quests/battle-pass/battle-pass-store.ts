/*
 * Keeps the player's battle pass state and derives from it what the screens show. `onInitialize`
 * builds one record for each quest and level from the config tables, and `onFetchData` loads the
 * pass and hands it to `update`. `update` merges the response into the observable fields and
 * detects new periods by comparing reset dates, so the old dates must still be in place when it
 * starts. Between responses, `addClaimed` adds single ids. The getters combine the records with
 * the purchase condition to sort entries and decide about attention marks.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { ClaimStatus, FeatureType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { flattenCond } from '@/rules/conditions/flatten';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { BattlePassLevel, BattlePassQuest } from './battle-pass-records';
import { BattlePassDataRequest, BattlePassDataResponse, type BattlePassPb } from './messages';
import { BattlePassConfig } from './tables/battle-pass-config';
import { BattlePassLevelConfig } from './tables/battle-pass-levels';
import { BattlePassQuestConfig, type BattlePassQuestType } from './tables/battle-pass-quests';

type Ids = ReadonlySet<number>;
/**
 * Shared start value of three fields, so ids are added by replacing the set and not by changing
 * it.
 */
const NONE: Ids = new Set();

/**
 * Returns the ids of all claimed rewards. The response might not contain the newest claim yet, so known ids are only
 * removed when a new period starts.
 */
const mergeClaimed = (
  known: Ids,
  received: readonly number[] | null | undefined,
  isNewPeriod: boolean,
): Ids => new Set([...(isNewPeriod ? [] : known), ...(received ?? [])]);

const PASS_FIELDS = [
  'point',
  'claimed',
  'extraClaimed',
  'questClaimed',
  'dailyResetAt',
  'weeklyResetAt',
  'seasonalResetAt',
] as const;

/**
 * Takes the conditions from the config table because those carry the suffix of the pass's own
 * counters. `extraCond` is included, so the purchase that `isExtraUnlocked` checks is deleted
 * together with the quest progress.
 */
function clearBattlePassCounters() {
  const quests = resolve(BattlePassQuestConfig).cfgs.map(({ cond }) => cond);
  for (const cond of [...quests, resolve(BattlePassConfig).cfg.extraCond].flatMap(flattenCond))
    conditionStore.deleteByCond(cond);
}

const hasClaimable = (items: readonly { status: ClaimStatus }[]) =>
  items.some(({ status }) => status === ClaimStatus.claimable);

/** Quests give points, and points unlock levels. Buying the pass unlocks a second reward for each level. */
export class BattlePassStore extends FeatureModule {
  point = 0;
  claimed = NONE;
  extraClaimed = NONE;
  questClaimed = NONE;
  /** 0 before the first response. */
  dailyResetAt = 0;
  weeklyResetAt = 0;
  seasonalResetAt = 0;
  quests: readonly BattlePassQuest[] = [];
  passes: readonly BattlePassLevel[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.battlePass) });
    makeFieldsObservable(this, ...PASS_FIELDS, 'quests', 'passes');
  }

  protected override onInitialize() {
    runInAction(() => {
      this.quests = resolve(BattlePassQuestConfig).cfgs.map((cfg) => new BattlePassQuest(this, cfg));
      this.passes = resolve(BattlePassLevelConfig).cfgs.map((cfg) => new BattlePassLevel(this, cfg));
    });
    return [];
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(BattlePassDataRequest.create({}), BattlePassDataResponse)).pass);
  }

  /**
   * With `seasonalResetAt` back at 0, the next response counts as a first load and doesn't delete
   * counters.
   */
  protected override onDispose() {
    this.point = this.dailyResetAt = this.weeklyResetAt = this.seasonalResetAt = 0;
    this.claimed = this.extraClaimed = this.questClaimed = NONE;
    this.quests = [];
    this.passes = [];
  }

  /** Whether the player has bought the pass. */
  get isExtraUnlocked() {
    return conditionStore.satisfy(resolve(BattlePassConfig).cfg.extraCond);
  }

  get passesAttention() {
    return hasClaimable(this.passes);
  }
  get questAttention() {
    return hasClaimable(this.quests);
  }
  get attention() {
    return this.passesAttention || this.questAttention;
  }
  attentionByType(type: BattlePassQuestType) {
    return hasClaimable(this.quests.filter(({ cfg }) => cfg.type === type));
  }

  get sortedQuests() {
    return ClaimStatusRules.sortByStatus(this.quests);
  }
  /** Levels with a claimable reward first, claimed levels last. */
  get sortedPasses() {
    // Read once before sorting. Until the purchase, `active` is passed in place of `extraStatus`,
    // so the real status of the second reward doesn't affect the order.
    const { isExtraUnlocked } = this;
    return ClaimStatusRules.sort(this.passes, ({ status, extraStatus }) =>
      ClaimStatusRules.mergeStatus([status, isExtraUnlocked ? extraStatus : ClaimStatus.active]),
    );
  }

  update(pass?: BattlePassPb | null) {
    if (!pass) return;
    const { point, dailyResetAt, weeklyResetAt, seasonalResetAt } = pass;
    // These comparisons must run before the assignments below overwrite the old dates. On the
    // first load the old season date is 0, which is no change of season, so the counters are kept.
    const seasonKnown = this.seasonalResetAt !== 0;
    const newSeason = seasonalResetAt !== this.seasonalResetAt;
    const newPeriod = newSeason || dailyResetAt !== this.dailyResetAt || weeklyResetAt !== this.weeklyResetAt;
    runInAction(() => {
      this.point = point ?? 0;
      // If 1 and 2 are known and 2 and 3 are received, the result is 1, 2 and 3 within a season,
      // but only 2 and 3 in a new one.
      this.claimed = mergeClaimed(this.claimed, pass.claimed, newSeason);
      this.extraClaimed = mergeClaimed(this.extraClaimed, pass.extraClaimed, newSeason);
      // Quest ids are also replaced when only the day or week changes, while claimed level rewards
      // last for the whole season.
      this.questClaimed = mergeClaimed(this.questClaimed, pass.questClaimed, newPeriod);
      this.dailyResetAt = dailyResetAt ?? 0;
      this.weeklyResetAt = weeklyResetAt ?? 0;
      this.seasonalResetAt = seasonalResetAt ?? 0;
      if (newSeason && seasonKnown) {
        clearBattlePassCounters();
        // Some of the deleted counters might already belong to the new season, so load them again.
        conditionStore.reload();
      }
    });
  }

  /** Adds the id of a claimed reward, because most responses to a claim don't contain the updated list. */
  addClaimed(kind: 'claimed' | 'extraClaimed' | 'questClaimed', id: number) {
    runInAction(() => (this[kind] = new Set([...this[kind], id])));
  }
}

export const battlePassStore = registerStore('battlePassStore', new BattlePassStore());
