import { reaction, runInAction } from 'mobx';
import { CmdTreasureTimesResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { guildStore } from '@/guild/guild-store';
import { playerStore } from '@/player/player-store';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { TreasureDataRequest, TreasureDataResponse, type TreasureBossPb, type TreasurePb } from './messages';
import { TreasureConfig } from './tables/treasure-config';
import { type TreasureBoss, toTreasureBoss } from './treasure-boss';

/** The bosses that the player, friends and guild have found, and how often the player can still hunt. */
export class TreasureStore extends FeatureModule {
  times = 0;
  /** Since when the next attempt is on its way. */
  regenAt: number | null = null;
  /** When the player last hunted. */
  huntAt = 0;
  bosses: readonly TreasureBoss[] = [];
  private readonly regain = new RegainTimer(() => this.checkRegen());

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.treasure) });
    observed(this, 'times', 'regenAt', 'huntAt', 'bosses');
  }

  protected override onInitialize() {
    return [
      // The members of a guild share their bosses.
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
    // The whole list: what is missing in it, others have defeated.
    runInAction(() => (this.bosses = (bosses ?? []).map(toTreasureBoss)));
  }

  protected override onDispose() {
    this.updateTreasure({});
    runInAction(() => (this.bosses = []));
  }

  /** Nothing without a record: the request has failed. */
  updateTreasure(record?: Partial<TreasurePb> | null) {
    if (!record) return;
    runInAction(() => (this.huntAt = record.huntAt ?? 0));
    this.setTimes(record.times, record.regenAt);
  }

  private setTimes(times?: number | null, regenAt?: number | null) {
    runInAction(() => {
      this.times = times ?? 0;
      this.regenAt = regenAt ?? null;
    });
    this.checkRegen();
  }

  /** Adds the attempts that have come back since, and waits for the next one. */
  private checkRegen() {
    const { huntMaxTimes, timesRegenInterval } = resolve(TreasureConfig).cfg;
    const { regenAt } = this;
    const regained = regenAt === null ? 0 : Math.floor((Date.now() - regenAt) / timesRegenInterval);
    if (regenAt !== null && regained > 0)
      runInAction(() => {
        this.times = Math.min(this.times + regained, huntMaxTimes);
        this.regenAt = this.times < huntMaxTimes ? regenAt + regained * timesRegenInterval : null;
      });
    this.regain.start(this.regenAt, timesRegenInterval);
  }

  /** A boss as the last fight has left it; one that has fallen is gone. */
  updateBoss(record?: TreasureBossPb | null) {
    if (!record) return;
    const boss = toTreasureBoss(record);
    const others = this.bosses.filter(({ id }) => id !== boss.id);
    const place = this.bosses.findIndex(({ id }) => id === boss.id);
    const standing = boss.healthSum > 0 ? [boss] : [];
    runInAction(() => (this.bosses = others.toSpliced(place < 0 ? others.length : place, 0, ...standing)));
  }

  removeBoss(bossId: string) {
    runInAction(() => (this.bosses = this.bosses.filter(({ id }) => id !== bossId)));
  }

  /** Players have one boss of their own at a time. */
  get bossExist() {
    return this.bosses.some(({ playerId }) => playerId === playerStore.id);
  }

  get nextRegenAt() {
    return this.regenAt && this.regenAt + resolve(TreasureConfig).cfg.timesRegenInterval;
  }
  get nextHuntAt() {
    return this.huntAt + resolve(TreasureConfig).cfg.huntInterval;
  }

  /** While all attempts are there, no more come. */
  get attention() {
    return this.loaded && this.times >= resolve(TreasureConfig).cfg.huntMaxTimes;
  }
}

export const treasureStore = registerStore('treasureStore', new TreasureStore());
