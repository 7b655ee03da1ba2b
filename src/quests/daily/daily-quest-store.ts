/*
 * Keeps one record for each row of the quest table and merges the statuses from the server into
 * these records. Initialization builds fresh records, the fetch then patches them by id, and the
 * status after a claim arrives through the same `update` method. The getters derive the claimed
 * ids, the attention flag and the page's list from the records on demand, so there is no second
 * copy to keep in step.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { ClaimStatus, FeatureType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { DailyQuest } from './daily-quest';
import { DailyQuestListRequest, DailyQuestListResponse, type DailyQuestPb } from './messages';
import { DailyQuestConfig } from './tables/daily-quests';

/** The table `DailyQuestConfig` defines the quests. The server only sends their status. */
export class DailyQuestStore extends FeatureModule {
  records: readonly DailyQuest[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.dailyQuest) });
    makeFieldsObservable(this, 'records');
  }

  private reset() {
    runInAction(() => (this.records = resolve(DailyQuestConfig).cfgs.map((cfg) => new DailyQuest(cfg))));
  }

  protected override onInitialize() {
    this.reset();
    return [];
  }

  protected override async onFetchData() {
    // The response may lack a quest or the whole list. Records that it doesn't mention keep the
    // status from the reset.
    const { quests } = await this.sendRequest(DailyQuestListRequest.create({}), DailyQuestListResponse);
    for (const quest of quests ?? []) this.update(quest);
  }

  protected override onDispose() {
    // Fills the list with fresh records instead of emptying it, so an update that arrives before
    // the next initialization still finds its quest.
    this.reset();
  }

  get claimed() {
    return this.records
      .filter(({ rawStatus }) => rawStatus === ClaimStatus.claimed)
      .map(({ cfgId }) => cfgId);
  }

  get attention() {
    // Without the check of `loaded`, a quest whose reward was claimed earlier could look
    // claimable, because a fresh record doesn't know about the claim yet.
    return (
      this.isEnabled && this.loaded && this.records.some(({ status }) => status === ClaimStatus.claimable)
    );
  }

  /** Claimable quests first. Without the milestones, which the page shows separately. */
  get sorted() {
    return ClaimStatusRules.sortByStatus(
      this.records.filter(({ cfg }) => !DailyQuestConfig.isMilestone(cfg)),
    );
  }

  findByCfgId(cfgId?: number | null) {
    return this.records.find((record) => record.cfgId === cfgId);
  }

  /** Ignores quests that this client version doesn't know. */
  update(record?: DailyQuestPb | null) {
    if (record) this.findByCfgId(record.cfgId)?.update(record);
  }
}

export const dailyQuestStore = registerStore('dailyQuestStore', new DailyQuestStore());
