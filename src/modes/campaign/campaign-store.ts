import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { playerStore } from '@/player/player-store';
import { vipValue } from '@/player/vip/vip-value';
import { ClaimStatus, PrivilegeType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { CampaignDataRequest, CampaignDataResponse, type CampaignPb } from './messages';
import { CampaignIdleConfig } from './tables/campaign-idle';
import { CampaignQuestConfig } from './tables/campaign-quest';
import { CampaignStageConfigTable } from './tables/campaign-stage';

/** How far the player has come, and what has gathered since the last claim. */
export class CampaignStore extends FeatureModule {
  /** The last stage that was won; 0 before the first. */
  clearedId = 0;
  /** From then on the idle time counts. 0: it does not. */
  claimedAt = 0;
  /** Fast rewards taken today. */
  fastLoot = 0;
  /** The last milestone whose reward was taken. */
  claimedQuest = 0;

  constructor() {
    super({ eager: true });
    observed(this, 'clearedId', 'claimedAt', 'fastLoot', 'claimedQuest');
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(CampaignDataRequest.create({}), CampaignDataResponse)).campaign);
  }

  protected override onDispose() {
    this.update({});
  }

  /** Nothing without a record: the request has failed. */
  update(record?: Partial<CampaignPb> | null) {
    if (!record) return;
    const { clearedId, claimedAt, fastLoot, claimedQuest } = record;
    runInAction(() => {
      this.clearedId = clearedId ?? 0;
      this.claimedAt = claimedAt ?? 0;
      this.fastLoot = fastLoot ?? 0;
      this.claimedQuest = claimedQuest ?? 0;
    });
  }

  setClaimedQuest(id: number) {
    runInAction(() => (this.claimedQuest = id));
  }

  /** The stage that yields while the player is away. */
  get idleId() {
    return Math.max(this.clearedId, 1);
  }
  get nextStageId() {
    return this.clearedId + 1;
  }
  /** None when all are cleared. */
  get nextStage() {
    return resolve(CampaignStageConfigTable).tryCfg(this.nextStageId);
  }
  get hasNextBattle() {
    return this.nextStage !== null && conditionStore.satisfy(this.nextStage.cond);
  }

  get idleDurationLimit() {
    const { idleDurationLimit } = resolve(CampaignIdleConfig).cfg;
    return vipValue(playerStore.vipLevel, PrivilegeType.idleDurationExt, idleDurationLimit);
  }
  get idleDuration() {
    if (this.claimedAt <= 0) return 0;
    // The device's clock may be behind that of the server.
    return Math.min(Math.max(ServerClock.now - this.claimedAt, 0), this.idleDurationLimit);
  }
  /** Gains that have gathered. */
  get idleTimes() {
    return Math.floor(this.idleDuration / resolve(CampaignIdleConfig).cfg.gainDuration);
  }
  get idleFull() {
    return this.idleDuration >= this.idleDurationLimit;
  }

  /** The milestone whose reward comes next; none after the last. */
  get nextQuest() {
    return resolve(CampaignQuestConfig).tryCfg(this.claimedQuest + 1);
  }
  get questStatus() {
    const met = this.nextQuest !== null && conditionStore.satisfy(this.nextQuest.cond);
    return ClaimStatusRules.status(met, false);
  }
  get questClaimable() {
    return this.questStatus === ClaimStatus.claimable;
  }

  get fastLootTotal() {
    const { buyFastLootTimesLimit } = resolve(CampaignIdleConfig).cfg;
    return buyFastLootTimesLimit + vipValue(playerStore.vipLevel, PrivilegeType.fastLootTimes, 0);
  }
  get fastLootCost() {
    return resolve(CampaignIdleConfig).fastLootCost(this.fastLoot);
  }
  get fastLootFreeAvailable() {
    return this.fastLoot < this.fastLootTotal && !this.fastLootCost.length;
  }
}

export const campaignStore = registerStore('campaignStore', new CampaignStore());
