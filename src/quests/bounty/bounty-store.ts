/*
 * Holds the player's bounty quests and the count of refreshes, and derives from them the busy
 * heroes, the free refreshes left and the attention state. A full fetch replaces the list, while
 * the responses to refresh, start and claim change it through `updateRefresh`, `addOrUpdate` and
 * `remove`. The derived values are getters over these two fields, so they need no updating of
 * their own.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { mergeRecordsById, replaceRecords } from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { vipStore } from '@/player/vip/vip-store';
import { ClaimStatus, FeatureType, PrivilegeType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { BountyQuest } from './bounty-quest';
import { BountyDataRequest, BountyDataResponse, type BountyQuestPb } from './messages';
import { BountyConfig } from './tables/bounty-config';

/**
 * Tells the record helpers how to match a stored quest with a record and how to create or update
 * one. A missing record id becomes an empty string, as in the `BountyQuest` constructor, so both
 * sides compare alike.
 */
const ADAPTER = {
  getEntityId: ({ id }: BountyQuest) => id,
  getPbId: ({ id }: BountyQuestPb) => id ?? '',
  update: (quest: BountyQuest, record: BountyQuestPb) => quest.update(record),
  fromPb: BountyQuest.fromPb,
};

export class BountyStore extends FeatureModule {
  /** Number of refreshes today. */
  refreshTimes = 0;
  quests: BountyQuest[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.bounty) });
    makeFieldsObservable(this, 'refreshTimes', 'quests');
  }

  protected override async onFetchData() {
    const { refreshTimes, quests } = await this.sendRequest(BountyDataRequest.create({}), BountyDataResponse);
    runInAction(() => {
      this.refreshTimes = refreshTimes ?? 0;
      this.quests = replaceRecords(this.quests, quests ?? [], ADAPTER);
    });
  }

  protected override onDispose() {
    this.refreshTimes = 0;
    this.quests = [];
  }

  get questLimit() {
    return vipStore.calcValue(PrivilegeType.bountyQuestExt, resolve(BountyConfig).cfg.questLimit);
  }
  /**
   * The server's count can exceed the free refreshes, since paid ones may count too: 5 refreshes
   * with 3 free ones give 0, not -2.
   */
  get remainingFreeRefreshes() {
    return Math.max(0, resolve(BountyConfig).cfg.refreshFreeTimes - this.refreshTimes);
  }
  get started() {
    return this.quests.filter(({ startAt }) => startAt > 0);
  }
  /**
   * Hero ids of all stored quests. A quest keeps its heroes busy until it is removed by a claim,
   * even when its time is over.
   */
  get heroIds(): ReadonlySet<string> {
    return new Set(this.quests.flatMap(({ heroes }) => heroes));
  }

  /** Claimable quests first, then by quality. */
  get sorted() {
    // The status sort runs last and therefore decides. Quality orders quests of equal status only
    // as long as `sortByStatus` keeps the order of ties.
    return ClaimStatusRules.sortByStatus(this.quests.toSorted((a, b) => b.cfg.quality - a.cfg.quality));
  }

  /**
   * True only while no free refresh has been used: with 3 free ones, the first refresh leaves 2
   * and turns it off. The check for more than 0 keeps it false if the config grants none, where 0
   * >= 0 would hold.
   */
  get refreshAttention() {
    return (
      this.remainingFreeRefreshes > 0 &&
      this.remainingFreeRefreshes >= resolve(BountyConfig).cfg.refreshFreeTimes
    );
  }
  get attention() {
    // A function, so that the quests are scanned only if the refresh doesn't already ask for
    // attention.
    const claimable = () => this.quests.some(({ status }) => status === ClaimStatus.claimable);
    return this.isEnabled && this.loaded && (this.refreshAttention || claimable());
  }

  /** Replaces the quests that the player hasn't started. */
  updateRefresh(refreshTimes?: number | null, offered?: readonly BountyQuestPb[] | null) {
    runInAction(() => {
      this.refreshTimes = refreshTimes ?? 0;
      // Must come before the merge: offered quests haven't been started, so filtering afterwards
      // would drop them as well.
      this.quests = this.started;
      this.addOrUpdate(offered);
    });
  }

  /**
   * Accepts missing lists and entries because response fields are optional. Quests that aren't
   * among the records stay in the store.
   */
  addOrUpdate(records?: readonly (BountyQuestPb | null | undefined)[] | null) {
    runInAction(() => (this.quests = mergeRecordsById(this.quests, records, ADAPTER).records));
  }

  remove(id: string) {
    runInAction(() => (this.quests = this.quests.filter((quest) => quest.id !== id)));
  }
}

export const bountyStore = registerStore('bountyStore', new BountyStore());
