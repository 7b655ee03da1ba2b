import { runInAction } from 'mobx';
import { type CmdResultPb, CmdTrialTimesResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { registerStore } from '@/core/store-tiers';
import { vipStore } from '@/player/vip/vip-store';
import { FeatureType, PrivilegeType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { TrialDataRequest, TrialDataResponse, type TrialPb } from './messages';
import { TRIAL_TYPES, TrialConfig, type TrialType } from './tables/trial-config';
import { TrialStageConfig } from './tables/trial-stages';

type Counts = Readonly<Record<TrialType, number>>;
const NONE: Counts = { 1: 0, 2: 0, 3: 0 };

export class TrialStore extends FeatureModule {
  /** Attempts used today, for each trial. */
  times = NONE;
  /** Attempts bought today, for each trial. */
  buyTimes = NONE;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.trial) });
    makeFieldsObservable(this, 'times', 'buyTimes');
  }

  protected override onInitialize() {
    return [this.onResults((results) => this.applyTimes(results))];
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(TrialDataRequest.create({}), TrialDataResponse)).trial);
  }

  /** Like `reload`, but doesn't mark the current data as outdated while the new data loads. */
  async refresh() {
    // The player might have signed out during the fight.
    if (!this.initialized) return;
    await this.fetch(async () =>
      this.update((await sendRequest(TrialDataRequest.create({}), TrialDataResponse))?.trial),
    );
  }

  protected override onDispose() {
    this.update({});
  }

  update(record?: Partial<TrialPb> | null) {
    if (!record) return;
    runInAction(() => {
      this.times = { 1: record.times1 ?? 0, 2: record.times2 ?? 0, 3: record.times3 ?? 0 };
      this.buyTimes = { 1: record.buyTimes1 ?? 0, 2: record.buyTimes2 ?? 0, 3: record.buyTimes3 ?? 0 };
    });
  }

  /** Reads the number of used attempts from the results of an action. */
  applyTimes(results?: readonly CmdResultPb[] | null) {
    for (const result of results ?? []) {
      if (!(result instanceof CmdTrialTimesResultPb)) continue;
      const { trialType, value } = result;
      if (TRIAL_TYPES.includes(trialType as TrialType))
        runInAction(() => (this.times = { ...this.times, [trialType!]: value ?? 0 }));
    }
  }

  /** The attempts used today in all trials. */
  get totalTimesUsed() {
    return TRIAL_TYPES.reduce((sum, type) => sum + this.times[type], 0);
  }

  maxTimes(type: TrialType) {
    return resolve(TrialConfig).cfg.freeTimes + this.buyTimes[type];
  }
  timesLeft(type: TrialType) {
    return Math.max(this.maxTimes(type) - this.times[type], 0);
  }

  purchasesLeft(type: TrialType) {
    const limit = vipStore.calcValue(PrivilegeType.trialBuyTimes, resolve(TrialConfig).cfg.maxBuyTimes);
    return Math.max(limit - this.buyTimes[type], 0);
  }

  /** Returns the highest unlocked stage. If there is none, returns the first stage, marked with `enabled: false`. */
  pickStage(type: TrialType) {
    return resolve(TrialStageConfig).pick(type, (cond) => conditionStore.satisfy(cond));
  }

  /** Shows a red dot if an unlocked trial has attempts left. */
  get attention() {
    if (!this.isEnabled || !this.loaded) return false;
    return TRIAL_TYPES.some((type) => this.timesLeft(type) > 0 && this.pickStage(type).enabled);
  }
}

export const trialStore = registerStore('trialStore', new TrialStore());
