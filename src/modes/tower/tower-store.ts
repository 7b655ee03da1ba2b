import { runInAction } from 'mobx';
import { CmdTowerTimesResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { TowerDataRequest, TowerDataResponse, type TowerPb } from './messages';
import { TowerConfig } from './tables/tower-config';
import { TowerFloorConfig } from './tables/tower-floors';
import { FLOORS_PER_TREASURE } from './tables/tower-treasures';

export class TowerStore extends FeatureModule {
  /** The highest cleared floor, or 0. */
  stage = 0;
  /** Remaining attempts. Purchases can raise the number above the maximum. */
  times = 0;
  /** The floor of the last claimed treasure, or 0. */
  claimed = 0;
  /** When the countdown to the next attempt started, or null if none is running. */
  regenAt: number | null = null;
  /** Reloads the store when an attempt has regenerated, to get the new number of attempts. */
  private readonly regenTimer = new RegainTimer(() => this.reload());

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.tower) });
    makeFieldsObservable(this, 'stage', 'times', 'claimed', 'regenAt');
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results) {
          if (!(result instanceof CmdTowerTimesResultPb)) continue;
          runInAction(() => {
            this.times = result.value ?? 0;
            this.setRegenAt(result.regenAt ?? null);
          });
        }
      }),
    ];
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(TowerDataRequest.create({}), TowerDataResponse)).tower);
  }

  protected override onDispose() {
    this.update({});
  }

  update(record?: Partial<TowerPb> | null) {
    if (!record) return;
    runInAction(() => {
      this.stage = record.stage ?? 0;
      this.times = record.times ?? 0;
      this.claimed = record.claimed ?? 0;
      this.setRegenAt(record.regenAt ?? null);
    });
  }

  setClaimed(floor: number) {
    runInAction(() => (this.claimed = floor));
  }

  setRegenAt(regenAt: number | null) {
    runInAction(() => (this.regenAt = regenAt));
    this.regenTimer.start(regenAt, resolve(TowerConfig).cfg.timesRegen);
  }

  /** Null if all floors are cleared. */
  get nextFloor() {
    return resolve(TowerFloorConfig).tryCfg(this.stage + 1);
  }
  get hasNextBattle() {
    return this.nextFloor !== null && this.times > 0;
  }

  /** Null after the last treasure. */
  get nextTreasureFloor() {
    return resolve(TowerFloorConfig).tryCfg(this.claimed + FLOORS_PER_TREASURE);
  }
  get stageTreasureClaimable() {
    return this.stage >= this.claimed + FLOORS_PER_TREASURE;
  }

  /** Attempts stop regenerating at the maximum. A red dot then reminds the player to use them. */
  get attention() {
    return this.loaded && this.hasNextBattle && this.times >= resolve(TowerConfig).cfg.maxTimes;
  }
}

export const towerStore = registerStore('towerStore', new TowerStore());
