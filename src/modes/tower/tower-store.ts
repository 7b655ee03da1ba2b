import { runInAction } from 'mobx';
import { CmdTowerTimesResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { RegainTimer } from '@/core/regain-timer';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { TowerDataRequest, TowerDataResponse, type TowerPb } from './messages';
import { TowerConfig } from './tables/tower-config';
import { TowerFloorConfig } from './tables/tower-floors';
import { FLOORS_PER_TREASURE } from './tables/tower-treasures';

/** How high the player has climbed, and how often they can still try. */
export class TowerStore extends FeatureModule {
  /** The highest floor cleared; 0 before the first. */
  stage = 0;
  /** Attempts; more than come back by themselves when some were bought. */
  times = 0;
  /** The floor of the last treasure taken; 0 before the first. */
  claimed = 0;
  /** Since when the next attempt is on its way. */
  regenAt: number | null = null;
  /** The server gives the attempt. */
  private readonly regain = new RegainTimer(() => this.reload());

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.tower) });
    observed(this, 'stage', 'times', 'claimed', 'regenAt');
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

  /** Nothing without a record: the request has failed. */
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
    this.regain.start(regenAt, resolve(TowerConfig).cfg.timesRegen);
  }

  /** None when all are cleared. */
  get nextFloor() {
    return resolve(TowerFloorConfig).tryCfg(this.stage + 1);
  }
  get hasNextBattle() {
    return this.nextFloor !== null && this.times > 0;
  }

  /** The floor whose treasure comes next; none after the last. */
  get nextTreasure() {
    return resolve(TowerFloorConfig).tryCfg(this.claimed + FLOORS_PER_TREASURE);
  }
  get stageTreasureClaimable() {
    return this.stage >= this.claimed + FLOORS_PER_TREASURE;
  }

  /** While all attempts are there, no more come. */
  get attention() {
    return this.loaded && this.times >= resolve(TowerConfig).cfg.maxTimes;
  }
}

export const towerStore = registerStore('towerStore', new TowerStore());
