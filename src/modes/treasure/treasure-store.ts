import { reaction, runInAction } from 'mobx';
import { CmdTreasureTimesResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { guildStore } from '@/guild/guild-store';
import { playerStore } from '@/player/player-store';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { TreasureDataRequest, TreasureDataResponse, type TreasureBossPb, type TreasurePb } from './messages';
import { TreasureConfig } from './tables/treasure-config';
import { type TreasureBoss, toTreasureBoss } from './treasure-boss';

/** Contains the bosses found by the player, friends and guild members. */
export class TreasureStore extends FeatureModule {
  /** Remaining attempts. A hunt or a boss fight uses one. */
  times = 0;
  /** When the countdown to the next attempt started, or null if none is running. */
  regenAt: number | null = null;
  huntAt = 0;
  bosses: readonly TreasureBoss[] = [];
  private readonly regenTimer = new RegainTimer(() => this.checkRegen());

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.treasure) });
    makeFieldsObservable(this, 'times', 'regenAt', 'huntAt', 'bosses');
  }

  protected override onInitialize() {
    return [
      // Guild members share their bosses, so reload when the player joins or leaves a guild.
      reaction(
        () => guildStore.guildId,
        () => this.reload(),
      ),
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdTreasureTimesResultPb) this.setTimes(result.value, result.regenAt);
      }),
    ];
  }

  protected override async onFetchData() {
    const { treasure, bosses } = await this.sendRequest(TreasureDataRequest.create({}), TreasureDataResponse);
    this.updateTreasure(treasure);
    runInAction(() => (this.bosses = (bosses ?? []).map(toTreasureBoss)));
  }

  protected override onDispose() {
    this.updateTreasure({});
    runInAction(() => (this.bosses = []));
  }

  updateTreasure(record?: Partial<TreasurePb> | null) {
    if (!record) return;
    // If the device's clock is behind, `huntAt` is in the future and would delay the next hunt.
    runInAction(() => (this.huntAt = Math.min(record.huntAt ?? 0, Date.now())));
    this.setTimes(record.times, record.regenAt);
  }

  private setTimes(times?: number | null, regenAt?: number | null) {
    runInAction(() => {
      this.times = times ?? 0;
      this.regenAt = regenAt ?? null;
    });
    this.checkRegen();
  }

  /** Adds the regenerated attempts and schedules the next check. */
  private checkRegen() {
    const { huntMaxTimes, timesRegenInterval } = resolve(TreasureConfig).cfg;
    const { regenAt } = this;
    const regenerated = regenAt === null ? 0 : Math.floor((Date.now() - regenAt) / timesRegenInterval);
    if (regenAt !== null && regenerated > 0)
      runInAction(() => {
        this.times = Math.min(this.times + regenerated, huntMaxTimes);
        this.regenAt = this.times < huntMaxTimes ? regenAt + regenerated * timesRegenInterval : null;
      });
    this.regenTimer.start(this.regenAt, timesRegenInterval);
  }

  /** Adds or replaces a boss, or removes it if it has no health left. */
  updateBoss(record?: TreasureBossPb | null) {
    if (!record) return;
    const boss = toTreasureBoss(record);
    const others = this.bosses.filter(({ id }) => id !== boss.id);
    const index = this.bosses.findIndex(({ id }) => id === boss.id);
    const remaining = boss.healthSum > 0 ? [boss] : [];
    runInAction(() => (this.bosses = others.toSpliced(index < 0 ? others.length : index, 0, ...remaining)));
  }

  removeBoss(bossId: string) {
    runInAction(() => (this.bosses = this.bosses.filter(({ id }) => id !== bossId)));
  }

  /** Whether the player has found a boss that isn't defeated yet. Each player can only have one. */
  get bossExist() {
    return this.bosses.some(({ playerId }) => playerId === playerStore.id);
  }

  get nextRegenAt() {
    return this.regenAt && this.regenAt + resolve(TreasureConfig).cfg.timesRegenInterval;
  }
  get nextHuntAt() {
    return this.huntAt + resolve(TreasureConfig).cfg.huntInterval;
  }

  /** Attempts stop regenerating at the maximum. A red dot then reminds the player to use them. */
  get attention() {
    return this.loaded && this.times >= resolve(TreasureConfig).cfg.huntMaxTimes;
  }
}

export const treasureStore = registerStore('treasureStore', new TreasureStore());
