import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { playerStore } from '@/player/player-store';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { ClaimStatus, PrivilegeType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { CampaignDataRequest, CampaignDataResponse, type CampaignPb } from './messages';
import { CampaignIdleConfig } from './tables/campaign-idle';
import { CampaignQuestConfig } from './tables/campaign-quest';
import { CampaignStageConfigTable } from './tables/campaign-stage';

export class CampaignStore extends FeatureModule {
  /** The last cleared stage, or 0. */
  clearedId = 0;
  /** Idle rewards accumulate from this time on. 0 if they don't accumulate yet. */
  claimedAt = 0;
  /** How many fast rewards the player has claimed today. Each one contains the idle rewards of a few hours. */
  fastLoot = 0;
  /** The last quest whose reward was claimed, or 0. */
  claimedQuest = 0;

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'clearedId', 'claimedAt', 'fastLoot', 'claimedQuest');
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(CampaignDataRequest.create({}), CampaignDataResponse)).campaign);
  }

  protected override onDispose() {
    this.update({});
  }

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

  /** The stage that determines the idle rewards. */
  get idleId() {
    return Math.max(this.clearedId, 1);
  }
  get nextStageId() {
    return this.clearedId + 1;
  }
  /** Null if all stages are cleared. */
  get nextStage() {
    return resolve(CampaignStageConfigTable).tryCfg(this.nextStageId);
  }
  get hasNextBattle() {
    return this.nextStage !== null && conditionStore.satisfy(this.nextStage.cond);
  }

  get idleDurationLimit() {
    const { idleDurationLimit } = resolve(CampaignIdleConfig).cfg;
    return addVipBonus(playerStore.vipLevel, PrivilegeType.idleDurationExt, idleDurationLimit);
  }
  get idleDuration() {
    if (this.claimedAt <= 0) return 0;
    // `ServerClock` is only an estimate, so `claimedAt` can be in the future.
    const sinceClaim = Math.max(ServerClock.now - this.claimedAt, 0);
    return Math.min(sinceClaim, this.idleDurationLimit);
  }
  /** The number of idle gains since the last claim. */
  get idleTimes() {
    return Math.floor(this.idleDuration / resolve(CampaignIdleConfig).cfg.gainDuration);
  }
  get idleFull() {
    return this.idleDuration >= this.idleDurationLimit;
  }

  /** The next quest with an unclaimed reward, or null after the last one. */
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

  get fastLootLimit() {
    const { buyFastLootTimesLimit } = resolve(CampaignIdleConfig).cfg;
    return buyFastLootTimesLimit + addVipBonus(playerStore.vipLevel, PrivilegeType.fastLootTimes, 0);
  }
  get fastLootCost() {
    return resolve(CampaignIdleConfig).fastLootCost(this.fastLoot);
  }
  get fastLootFreeAvailable() {
    return this.fastLoot < this.fastLootLimit && !this.fastLootCost.length;
  }
}

export const campaignStore = registerStore('campaignStore', new CampaignStore());
